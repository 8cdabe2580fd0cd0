import AsyncStorage from '@react-native-async-storage/async-storage'
import { decrypt, encrypt } from './scrambler'

export const userEntry = '@userData'
export const unitsEntry = '@filterData'
/** The unit that a tapped notification speaks of, until the units are there to choose from. */
export const notifiedUnitEntry = 'notificationCommunity'

/** Whatever cannot be read counts as not there. */
const read = async (entry: string, parse: (text: string) => unknown): Promise<unknown> => {
  try {
    const text = await AsyncStorage.getItem(entry)
    return text ? parse(text) : null
  } catch {
    return null
  }
}

const write = async (entry: string, text: string) => {
  try {
    await AsyncStorage.setItem(entry, text)
    return true
  } catch {
    return false
  }
}

/** Scrambled entries: what belongs to a person. */
export const saveData = (value: unknown, entry: string) => write(entry, encrypt(JSON.stringify(value)))
export const getData = (entry: string) => read(entry, (text) => JSON.parse(decrypt(text)))

/** Plain entries. */
export const saveText = (value: unknown, entry: string) => write(entry, JSON.stringify(value))
export const getText = (entry: string) => read(entry, JSON.parse)

export const forget = (...entries: string[]) =>
  Promise.allSettled(entries.map((entry) => AsyncStorage.removeItem(entry)))
