import type { DocumentFiles, DocumentRow } from '@/ui/forms/Documents'
import { dataUrl } from '@/ui/uploads/UploadItem'

/** A document that a request asks for. A table of them stands in the order in which it is shown. */
export interface Paper extends DocumentRow {
  /** What the server calls it, to the letter. */
  title: string
  /** Numbers the field in which it travels, whichever others are sent. */
  position: number
}

/** A document that must be there and is shown under its title, unless `look` says otherwise. */
export const asked = (position: number, key: string, title: string, look?: Partial<DocumentRow>): Paper => ({
  position,
  key,
  title,
  label: title,
  asterisk: true,
  ...look,
})

export const optional = { asterisk: false }

/**
 * One field for each of these papers that has a file: `issue[3]` holds its title and the file.
 * Some calls want every file named as one `type`, whatever it is.
 */
export const paperFields = (
  name: 'issue' | 'document',
  papers: readonly Paper[],
  files: DocumentFiles,
  type?: 'jpg' | 'pdf',
): Record<string, string> =>
  Object.fromEntries(
    [...papers]
      .sort((a, b) => a.position - b.position)
      .flatMap(({ key, title, position }) => {
        const file = files[key]
        return file ? [[`${name}[${position}]`, JSON.stringify([title, dataUrl(file, type)])]] : []
      }),
  )
