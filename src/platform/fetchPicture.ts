import { File, Paths } from 'expo-file-system'
import { shareAsync } from 'expo-sharing'

/** Android shows a picture with a space or a bracket in its address, but downloads none. What is escaped stays. */
const escaped = (address: string) => encodeURI(address).replace(/%25(?=[\da-f]{2})/gi, '%')

/** Brings a picture to the phone, from where it can be shared. Rejects when it does not arrive. */
export async function fetchPicture(address: string, signal: AbortSignal) {
  const { uri } = await File.downloadFileAsync(escaped(address), new File(Paths.document, 'img.jpeg'), {
    idempotent: true,
    signal,
  })
  return { share: () => shareAsync(uri) }
}
