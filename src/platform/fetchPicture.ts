import { File, Paths } from 'expo-file-system'
import { shareAsync } from 'expo-sharing'

/** Brings a picture to the phone, from where it can be shared. Rejects when it does not arrive. */
export async function fetchPicture(address: string) {
  const { uri } = await File.downloadFileAsync(address, new File(Paths.document, 'img.jpeg'), {
    idempotent: true,
  })
  return { share: () => shareAsync(uri) }
}
