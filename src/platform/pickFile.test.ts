/*
 * Runs pickFile with the image picker and openFile mocked. It covers the answers to a refused
 * camera, and where the name and extension of a picked photo come from.
 */
import * as ImagePicker from 'expo-image-picker'
import { Platform } from 'react-native'
import { pickFile } from './pickFile'

jest.mock('expo-image-picker')
jest.mock('./openFile', () => ({
  openFile: async ({ uri }: { uri: string }) => ({ uri, size: 1, read: async () => 'content' }),
}))

const allow = (granted: boolean, canAskAgain: boolean) =>
  jest
    .mocked(ImagePicker.requestCameraPermissionsAsync)
    .mockResolvedValue({ granted, canAskAgain } as ImagePicker.CameraPermissionResponse)

test('a refused camera never opens, and says whether the user can still be asked', async () => {
  // Only Android tells 'blocked' from 'refused'; on another system both calls would give
  // 'refused'.
  jest.replaceProperty(Platform, 'OS', 'android')
  allow(false, true)
  expect(await pickFile('camera', {})).toBe('refused')
  allow(false, false)
  expect(await pickFile('camera', {})).toBe('blocked')
  expect(ImagePicker.launchCameraAsync).not.toHaveBeenCalled()
})

test('the type is that of the file handed over, not of the original that it was made from', async () => {
  // The name is taken from fileName, the extension from the end of the uri. The dot in v2.0 does
  // not count, because a slash follows before the end.
  const photo = { uri: 'file:///cache/v2.0/A1.jpg', fileName: 'IMG_7.HEIC', width: 4, height: 3 }
  jest
    .mocked(ImagePicker.launchImageLibraryAsync)
    .mockResolvedValueOnce({ canceled: false, assets: [photo] })
    .mockResolvedValueOnce({ canceled: true, assets: null })
  expect(await pickFile('gallery', {})).toMatchObject({ name: 'IMG_7.HEIC', extension: 'jpg' })
  // The second mocked answer is a cancelled choice without assets.
  expect(await pickFile('gallery', {})).toBeUndefined()
})
