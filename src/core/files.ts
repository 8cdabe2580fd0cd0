/** Whether the file is a PDF; null without a name. */
export const getExtension = (fileName?: string | null) =>
  fileName ? fileName.split('.').at(-1)?.toLowerCase() === 'pdf' : null

export const isImage = (fileName: string) => /\.(jpg|jpeg|png|webp|avif|gif|svg)$/i.test(fileName)

const signatures = [
  ['JVBERi0', 'application/pdf'],
  ['R0lGODdh', 'image/gif'],
  ['R0lGODlh', 'image/gif'],
  ['iVBORw0KGgo', 'image/png'],
  ['/9j/', 'image/jpg'],
] as const

/** Told from the first bytes, so a renamed file does not deceive. */
export const detectMimeType = (base64?: string | null) =>
  signatures.find(([start]) => base64?.startsWith(start))?.[1]
