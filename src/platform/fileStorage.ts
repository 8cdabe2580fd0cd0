import { Directory, File, Paths } from 'expo-file-system'

const folder = () => new Directory(Paths.document, 'appData')
const fileOf = (key: string) => new File(folder(), key.replace(/[^a-zA-Z0-9.\-_]/g, '-'))

/** Writes to the files, one after the other: a file ends with the text handed over last. */
let writes: Promise<unknown> = Promise.resolve()
const inTurn = (write: () => Promise<void> | void) => {
  const written = writes.then(write)
  writes = written.catch(() => undefined)
  return written
}

/** One text file for each key, in the app's document folder. */
export const fileStorage = {
  getItem: async (key: string): Promise<string | null> => fileOf(key).text(),

  setItem: (key: string, text: string): Promise<void> =>
    inTurn(() => {
      folder().create({ intermediates: true, idempotent: true })
      return fileOf(key).write(text)
    }),

  removeItem: (key: string): Promise<void> =>
    inTurn(() => {
      const file = fileOf(key)
      if (file.exists) file.delete()
    }),
}
