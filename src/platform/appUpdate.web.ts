/** A browser loads the newest version by itself. */
export const appUpdate = {
  isAvailable: () => Promise.resolve(false),
  download: () => Promise.resolve(false),
  restart: () => Promise.resolve(),
}
