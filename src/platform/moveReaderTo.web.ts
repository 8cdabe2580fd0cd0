/** A browser lets nobody move its screen reader, which follows the keyboard. */
export const moveReaderTo = () => undefined
