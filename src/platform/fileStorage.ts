import { Directory, File, Paths } from 'expo-file-system'

const folder = () => new Directory(Paths.document, 'appData')
const fileOf = (key: string, ending = '') =>
  new File(folder(), key.replace(/[^a-zA-Z0-9.\-_]/g, '-') + ending)
/** A write empties its file first, so a text is written beside the last one and then takes its place. */
const nextOf = (key: string) => fileOf(key, '~')

/** Works on the files, one after the other: a file ends with the text handed over last. */
let turns: Promise<unknown> = Promise.resolve()
const inTurn = <Result>(work: () => Promise<Result> | Result) => {
  const done = turns.then(work)
  turns = done.catch(() => undefined)
  return done
}

/** A move deletes its target first. Where the app ended just then, the only text is the one that was on its way. */
async function finishMove(key: string) {
  if (!fileOf(key).exists && nextOf(key).exists) await nextOf(key).move(fileOf(key))
}

/** One text file for each key, in the app's document folder. */
export const fileStorage = {
  getItem: (key: string): Promise<string | null> =>
    inTurn(() => (fileOf(key).exists ? fileOf(key) : nextOf(key)).text()),

  setItem: (key: string, text: string): Promise<void> =>
    inTurn(async () => {
      folder().create({ intermediates: true, idempotent: true })
      await finishMove(key)
      await nextOf(key).write(text)
      await nextOf(key).move(fileOf(key), { overwrite: true })
    }),

  removeItem: (key: string): Promise<void> =>
    inTurn(() => {
      for (const file of [nextOf(key), fileOf(key)]) if (file.exists) file.delete()
    }),
}
