import { getRandomBytes } from 'expo-crypto'

/** Thirty-two letters and digits that nobody can guess. */
export const randomText = () =>
  Array.from(getRandomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join('')
