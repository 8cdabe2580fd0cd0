import { useState } from 'react'
import { handOver, type Handed } from './handOver'
import type { UploadItem } from './UploadItem'
import { documentLimit, Uploads, type UploadOptions } from './Uploads'

type UploadWidgetProps = UploadOptions &
  Handed<UploadItem> & {
    /** Shown from the start; later changes are not followed. */
    preImages?: UploadItem | readonly UploadItem[] | '' | null
    /** The most bytes a document may have. */
    fileSizeLimit?: number
  }

/** Takes photos and PDF documents, and tells the form each with its type. */
export function UploadWidget({
  preImages,
  multiple = true,
  onImagesUpdate,
  fileSizeLimit,
  ...options
}: UploadWidgetProps) {
  const [items, setItems] = useState(() => [preImages || []].flat() as UploadItem[])
  return (
    <Uploads
      {...options}
      items={items}
      multiple={multiple}
      fileLimit={documentLimit(fileSizeLimit)}
      onChange={(next) => {
        handOver(next, { multiple, onImagesUpdate } as Handed<UploadItem>)
        setItems(next)
      }}
    />
  )
}
