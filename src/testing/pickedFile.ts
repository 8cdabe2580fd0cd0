import type { PickedFile } from '@/platform/pickFile'

/** What the phone's picker gives for a file with this name and this content in base64. */
export const pickedFile = (name: string, content: string): PickedFile => ({
  uri: '',
  name,
  extension: name.split('.').at(-1)!,
  size: 1,
  read: async () => content,
})
