import { useState } from 'react'
import { detectMimeType } from '@/core/files'
import { handOver, type Handed } from './handOver'
import type { UploadItem } from './UploadItem'
import { Uploads, type UploadOptions } from './Uploads'

type UploadWidgetV2Props = UploadOptions &
  Handed<string> & {
    /** A content in base64 that the form holds; a new one is shown, null takes nothing away. */
    preImages?: string | null
    /** `preImages` is a picture's address. */
    URL?: boolean
  }

/** Takes photos and PDF documents, and tells the form their bare contents in base64. */
export function UploadWidgetV2({ preImages = null, URL, ...form }: UploadWidgetV2Props) {
  const { multiple = true } = form
  const [items, setItems] = useState<UploadItem[]>([])
  const [given, setGiven] = useState<string | null>(null)

  if (preImages !== given) {
    setGiven(preImages)
    if (preImages && !items.some(({ img }) => img === preImages)) {
      const isPdf = detectMimeType(preImages) === 'application/pdf'
      const item = { img: preImages, typeOfImg: URL ? 'url' : isPdf ? 'pdf' : '' }
      setItems(multiple ? [...items, item] : [item])
    }
  }

  return (
    <Uploads
      {...form}
      items={items}
      multiple={multiple}
      onChange={(next) => {
        handOver(
          next.map(({ img }) => img),
          form,
        )
        setItems(next)
      }}
    />
  )
}
