import { useState } from 'react'
import { handOver, type Handed } from './handOver'
import { documentLimit } from './takeFile'
import type { UploadItem } from './UploadItem'
import { Uploads, type UploadOptions } from './Uploads'

type UploadWidgetProps = UploadOptions &
  Handed<UploadItem> & {
    /** Shown from the start; later changes are not followed. */
    preImages?: UploadItem | UploadItem[] | '' | null
    /** The most bytes a document may have. */
    fileSizeLimit?: number
  }

/** Takes photos and PDF documents, and tells the form each with its type. */
export function UploadWidget({ preImages, fileSizeLimit, ...form }: UploadWidgetProps) {
  const [items, setItems] = useState(() => [preImages || []].flat())
  return (
    <Uploads
      {...form}
      items={items}
      multiple={form.multiple ?? true}
      fileLimit={documentLimit(fileSizeLimit)}
      onChange={(next) => {
        handOver(next, form)
        setItems(next)
      }}
    />
  )
}
