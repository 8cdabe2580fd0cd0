import { openAddress } from '@/platform/openAddress'
import { showAlert } from './dialogs/showAlert'

/** Addresses come from the server: only those that show, write or dial are passed on to the system. */
export async function openLink(address?: string | null) {
  const isSafe = /^(https?:\/\/|mailto:|tel:)/i.test(address ?? '')
  try {
    if (!isSafe) throw new Error('Not an address to open')
    await openAddress(address!)
  } catch {
    await showAlert({ title: 'This link cannot be opened' })
  }
}

export const openFiles = openLink
export const openImage = openLink
