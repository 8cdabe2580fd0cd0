import type { UploadItem } from '@/ui/uploads/UploadItem'

/** The calls about contracts take every file as a PNG, whatever it is. */
export const attachment = (file?: UploadItem | null) => `data:image/png;base64,${file?.img ?? ''}`
