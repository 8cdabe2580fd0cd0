function save(file: File) {
  const link = Object.assign(document.createElement('a'), {
    href: URL.createObjectURL(file),
    download: file.name,
  })
  link.click()
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000)
}

/** A browser that shares no files, or will not once the press is some time ago, saves the picture instead. */
export async function fetchPicture(address: string, signal: AbortSignal) {
  const answer = await fetch(address, { signal })
  if (!answer.ok) throw new Error(`The picture was answered with ${answer.status}`)
  const file = new File([await answer.blob()], 'img.jpeg', { type: 'image/jpeg' })
  const share = async () => {
    if (!navigator.canShare?.({ files: [file] })) return save(file)
    await navigator.share({ files: [file] }).catch(({ name }: DOMException) => {
      if (name !== 'AbortError') save(file)
    })
  }
  return { share }
}
