/*
 * Checks that names are judged by their ending alone, and contents by their first bytes.
 */
import { detectMimeType, getExtension, isImage } from './files'

test.each([
  ['lease.v2.pdf', true],
  ['REPORT.PDF', true],
  ['lease.pdf.png', false],
  ['notapdf', false],
  ['', null],
])('whether %p is a PDF: %p', (name, answer) => {
  // Only what follows the last dot counts, so "lease.pdf.png" is no PDF.
  expect(getExtension(name)).toBe(answer)
})

test('pictures are told by their ending', () => {
  expect(['a.jpg', 'a.PNG', 'a.pdf', 'jpg'].map(isImage)).toEqual([true, true, false, false])
})

test('the type of a file comes from its first bytes', () => {
  // The cast merely satisfies the compiler: Buffer.from takes a text as well as bytes.
  const typeOf = (bytes: number[] | string) => detectMimeType(Buffer.from(bytes as string).toString('base64'))
  expect(typeOf('%PDF-1.7\n')).toBe('application/pdf')
  expect(typeOf('GIF89a...')).toBe('image/gif')
  expect(typeOf([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a, 0])).toBe('image/png')
  // The first three bytes alone make up the "/9j/" that is looked for.
  expect(typeOf([0xff, 0xd8, 0xff, 0xe0])).toBe('image/jpg')
  expect(typeOf('hello')).toBeUndefined()
  expect(detectMimeType(undefined)).toBeUndefined()
})
