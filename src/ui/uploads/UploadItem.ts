import { detectMimeType } from '@/core/files'

/** A photo or document that a form holds until it is sent. */
export interface UploadItem {
  /** The content in base64. */
  img: string
  /** A photo's extension, or "pdf". */
  typeOfImg: string
  /** Of documents only. */
  imageName?: string
}

/** A file as requests carry it. The server knows every type as a kind of image, "image/pdf" too. */
export const dataUrl = ({ img, typeOfImg }: UploadItem, type = typeOfImg) =>
  `data:image/${type};base64,${img}`

/** The same for a bare content, whose type its first bytes tell. */
export const dataUrlOfContent = (base64: string) =>
  `data:${detectMimeType(base64) ?? 'image/jpg'};base64,${base64}`
