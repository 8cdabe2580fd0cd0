/**
 * Writes a PDF by hand as one string. `literal` keeps only printable ASCII, so a character is a
 * byte and string lengths serve as offsets.
 */
const literal = (text: string) => `(${text.replace(/[^ -~]/g, '').replace(/[\\()]/g, '\\$&')})`

/** A one-page sample with a title and a few short lines, in plain Latin letters. */
export function pdf(title: string, lines: readonly string[] = []) {
  // The ' operator moves down by the 28 units set with `TL`, then shows the line.
  const body = ['This document is a sample.', ...lines].map((line) => `${literal(line)} '`)
  const text = `BT /F1 24 Tf 28 TL 60 760 Td ${literal(title)} Tj /F1 12 Tf ${body.join(' ')} ET`
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Contents 4 0 R/Resources<</Font<</F1 5 0 R>>>>>>',
    `<</Length ${text.length}>>\nstream\n${text}\nendstream`,
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>',
  ]
  let file = '%PDF-1.4\n'
  const places = objects.map((object, index) => {
    // Read before the object is appended: the first starts at 9, right after the header.
    const place = String(file.length).padStart(10, '0')
    file += `${index + 1} 0 obj\n${object}\nendobj\n`
    return `${place} 00000 n \n`
  })
  const size = objects.length + 1
  return `${file}xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}trailer\n<</Size ${size}/Root 1 0 R>>\nstartxref\n${file.length}\n%%EOF\n`
}
