interface Picked {
  uri: string
  name: string
  width?: number
}

const contentOf = (blob: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(String(reader.result).replace(/^.*,/, ''))
    reader.onerror = () => reject(reader.error)
    reader.readAsDataURL(blob)
  })

/** A browser hides where a file lies, so its name is hung onto its address: the ending tells the type. */
export async function openFile({ uri, name, width }: Picked) {
  if (width === 0) throw new Error('Not a picture that this browser can show')
  const blob = await (await fetch(uri)).blob()
  return { uri: `${uri}#${encodeURIComponent(name)}`, size: blob.size, read: () => contentOf(blob) }
}
