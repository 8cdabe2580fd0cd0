import * as v from 'valibot'
import { toAmount } from './amounts'

/**
 * The server writes a text as a number, a list as a record, nothing as `false`. A shape says what a screen reads
 * of an answer, and gives it in one form and with its type, whichever way it came.
 */
export type Shape<Output = unknown> = v.GenericSchema<unknown, Output>

/** A shape that makes something of anything. */
export type Reader<Output> = Shape<Output> & { readonly isForgiving: true }

/** What a shape gives: `type Cheque = Read<typeof Cheque>`. */
export type Read<S extends Shape> = v.InferOutput<S>

type Entries = Record<string, Shape>
/** What `record(entries)` gives. */
export type RecordOf<E extends Entries> = { [Name in keyof E]: Read<E[Name]> }

/** Nothing where the value lacks what the shape cannot do without. It never throws. */
export function read<Output>(shape: Reader<Output>, value: unknown): Output
export function read<Output>(shape: Shape<Output>, value: unknown): Output | undefined
export function read<Output>(shape: Shape<Output>, value: unknown) {
  const { success, output } = v.safeParse(shape, value)
  return success ? output : undefined
}

/** A reader of one's own. It is asked about a missing field too. */
export const reader = <Output>(make: (value: unknown) => Output): Reader<Output> => ({
  ...v.pipe(
    v.optional(v.unknown(), () => undefined),
    v.transform(make),
  ),
  isForgiving: true,
})

const isScalar = (value: unknown) => typeof value === 'string' || typeof value === 'number'
const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null
export const isRecord = (value: unknown) => isObject(value) && !Array.isArray(value)

/** A number becomes text, anything else "". */
export const text = reader((value) => (isScalar(value) ? String(value) : ''))

/** Any figure, also one written "1,250.00". One that is missing is unknown: never 0, never NaN. */
export const amount = reader((value) => {
  const figure = isScalar(value) ? toAmount(value) : NaN
  return Number.isFinite(figure) ? figure : undefined
})

export type Id = string | number

/** Kept as it came, to go back to the server. Compare it with `sameId`. */
export const id = reader((value): Id | undefined => (isScalar(value) ? value : undefined))

/** An id without which its record is none. */
export const requiredId: Shape<Id> = v.union([v.pipe(v.string(), v.nonEmpty()), v.number()])

/** Whatever came: for what only goes back to the server, or is compared. */
export const asIs = reader((value) => value)

/** Whether something is there: neither missing, null, false, 0 nor "". */
export const present = reader(Boolean)

/** A record that has to be there. The server writes an empty one as `[]`, which is none. */
export const record = <E extends Entries>(entries: E) =>
  v.pipe(v.custom<Record<string, unknown>>(isRecord), v.object<v.ObjectEntries>(entries)) as unknown as Shape<
    RecordOf<E>
  >

/** A record that may be missing: then each of its fields is. */
export const part = <E extends Record<string, Reader<unknown>>>(entries: E) => {
  const shape = record(entries)
  return reader((value) => read(shape, value) ?? read(shape, {})!)
}

/** Keeps null apart from missing, for the rules that tell them apart. What does not fit is missing. */
export const maybe = <Output>(shape: Shape<Output>) =>
  reader((value) => (value === null || value === undefined ? value : read(shape, value)))

/** A record of the server's own keys, such as ids, as pairs in its order. An entry that does not fit is dropped. */
export const pairs = <Output>(shape: Shape<Output>) =>
  reader((value) =>
    Object.entries(isObject(value) ? value : {}).flatMap(([key, entry]): [string, Output][] => {
      const output = entry === null ? undefined : read(shape, entry)
      return output === undefined ? [] : [[key, output]]
    }),
  )

/** What a shape gives, made into what the screen needs. */
export function mapped<From, To>(shape: Reader<From>, make: (from: From) => To): Reader<To>
export function mapped<From, To>(shape: Shape<From>, make: (from: From) => To): Shape<To>
export function mapped<From, To>(shape: Shape<From>, make: (from: From) => To): Shape<To> {
  return v.pipe(shape, v.transform(make))
}

/** A list, or a record by position. An entry that is no row is dropped. */
export const rows = <Row>(shape: Shape<Row>) => mapped(pairs(shape), (all) => all.map(([, row]) => row))

/** A record from ids to names, as the options of a picker. */
export const names = mapped(pairs(text), (all) =>
  all.filter(([, title]) => title).map(([value, title]) => ({ value, title })),
)

/** One field of a record that holds nothing else of interest. */
export const within = <Output>(field: string, shape: Reader<Output>) =>
  mapped(part({ [field]: shape }), (fields) => fields[field] as Output)

/** For the few answers that say something beside their `data`: this shape reads the whole of it. */
export const ofReply = <S extends Shape>(shape: S): S => ({ ...shape, isOfReply: true })

/** What a shape makes of an answer: of its `data`, unless the shape is one `ofReply`. */
export function readAnswer<Output>(shape: Reader<Output>, reply?: { data?: unknown }): Output
export function readAnswer<Output>(shape: Shape<Output>, reply?: { data?: unknown }): Output | undefined
export function readAnswer<Output>(shape: Shape<Output>, reply?: { data?: unknown }) {
  return read(shape, 'isOfReply' in shape ? reply : reply?.data)
}
