import { File } from 'expo-file-system'

/** A file that a picker has put into the app's own folders. */
export async function openFile({ uri }: { uri: string }) {
  const file = new File(uri)
  return { uri, size: file.size, read: () => file.base64() }
}
