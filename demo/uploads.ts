import { Buffer } from 'node:buffer'
import type { Town } from './town.ts'

const uploads = new WeakMap<Town, Map<string, Response>>()

/**
 * Files arrive as text in the fields of a form: "data:image/png;base64,…". They are kept, and each field then holds
 * the name under which its file is served. All other fields stay as they are.
 */
export function keepFiles(town: Town, prefix: string, fields: Record<string, unknown>) {
  const kept = uploads.get(town) ?? new Map<string, Response>()
  uploads.set(town, kept)
  return Object.fromEntries(
    Object.entries(fields).flatMap(([field, value]) => {
      const [, extension, content] = /^data:\w+\/(\w+);base64,(.*)$/s.exec(`${value as string}`) ?? []
      if (!extension || !content) return [[field, value]]
      const name = `${prefix}-${field}.${extension}`
      const type = extension === 'pdf' ? 'application/pdf' : `image/${extension}`
      kept.set(name, new Response(Buffer.from(content, 'base64'), { headers: { 'content-type': type } }))
      return [
        [field, name],
        [`${field}_name`, name],
      ]
    }),
  )
}

export const keptFile = (town: Town, name: string) => uploads.get(town)?.get(name)?.clone()
