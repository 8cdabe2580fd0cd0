import * as v from 'valibot'
import { read, text, type Shape } from '@/core/shapes'

/** A record whose fields read as text, by name. Null, false, the number 0 and what is no text are missing. */
export type Texts = Readonly<Partial<Record<string, string>>>

const isRecord = (value: unknown) => typeof value === 'object' && value !== null && !Array.isArray(value)

export const texts: Shape<Texts> = v.pipe(
  v.custom<Record<string, unknown>>(isRecord),
  v.transform((fields) =>
    Object.fromEntries(
      Object.entries(fields).map(([name, value]) => [
        name,
        value === '' ? '' : read(text, value || null) || undefined,
      ]),
    ),
  ),
)
