import { setTimeout as pause } from 'node:timers/promises'

type Tell = (error: null, entries?: unknown) => void

/** The phone's files and stored entries, which outlast the app. Each file is read and written on a thread of its own. */
export class Disk {
  #files = new Map<string, string>()
  #entries = new Map<string, string>()
  #writes = new Set<Promise<void>>()
  /** Comes in each write, once the file has been emptied; it may take long, or fail. */
  beforeWrite: () => Promise<unknown> = () => pause(5)
  /** The same in each move, once its target has been deleted. */
  beforeMove: () => Promise<unknown> = () => pause(1)

  /** What the app sees of the entries. */
  readonly storage = {
    multiGet: (keys: string[], tell: Tell) => {
      const entries = keys.map((key) => [key, this.#entries.get(key)])
      setImmediate(() => tell(null, entries))
    },
    multiSet: (entries: [string, string][], tell: Tell) => {
      for (const [key, text] of entries) this.#entries.set(key, text)
      setImmediate(() => tell(null))
    },
    multiRemove: (keys: string[], tell: Tell) => {
      for (const key of keys) this.#entries.delete(key)
      setImmediate(() => tell(null))
    },
  }

  /** What the app sees of the files. */
  get fileSystem() {
    const disk = this
    class Path {
      uri: string
      constructor(uri: string) {
        this.uri = uri
      }
      validatePath() {}
      create() {}
    }
    class FileSystemFile extends Path {
      text = () => disk.#read(this.uri)
      write = (text: string) => disk.#follow(disk.#write(this.uri, text))
      move = (target: Path, options?: { overwrite?: boolean }) =>
        disk.#follow(disk.#move(this, target.uri, options?.overwrite))
      get exists() {
        return disk.#files.has(this.uri)
      }
    }
    return { documentDirectory: 'file:///documents/', FileSystemDirectory: Path, FileSystemFile }
  }

  /** Until no write is under way, and none follows. */
  async comeToRest() {
    do await Promise.allSettled([...this.#writes]).then(() => pause(20))
    while (this.#writes.size > 0)
  }

  async #read(uri: string) {
    await pause(5)
    const text = this.#files.get(uri)
    if (text === undefined) throw new Error('There is no such file.')
    return text
  }

  async #write(uri: string, text: string) {
    this.#files.set(uri, '')
    await this.beforeWrite()
    this.#files.set(uri, text)
  }

  async #move(file: { uri: string }, target: string, overwrite = false) {
    const text = this.#files.get(file.uri)
    if (text === undefined) throw new Error('There is no such file.')
    if (this.#files.has(target) && !overwrite) throw new Error('The destination exists already.')
    this.#files.delete(target)
    await this.beforeMove()
    this.#files.delete(file.uri)
    this.#files.set(target, text)
    file.uri = target
  }

  #follow(work: Promise<void>) {
    const write: Promise<void> = work.finally(() => this.#writes.delete(write))
    this.#writes.add(write)
    return write
  }
}
