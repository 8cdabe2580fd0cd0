import { encryptPass } from '@/core/config'
import { isPresent } from '@/core/records'

/** The key goes round and round over the text; a scrambled text is the JSON list of the sums. */
const shift = (i: number) => encryptPass.charCodeAt(i % encryptPass.length)

export const encrypt = (text?: string | null) =>
  text == null
    ? ''
    : JSON.stringify(Array.from({ length: text.length }, (_, i) => text.charCodeAt(i) + shift(i)))

/** Throws when the text is not a scrambled one. */
export function decrypt(scrambled?: string | null) {
  if (!isPresent(scrambled)) return ''
  const sums: number[] = JSON.parse(scrambled!)
  return sums.map((sum, i) => String.fromCharCode(sum - shift(i))).join('')
}
