/*
 * Decides at start whether to show the notice of arriving code or the dialog that leads to the
 * store. The notice follows updateApp, which switches it on and off through setUpdating; the
 * dialog depends on the installed version alone.
 */
import { useEffect, useState } from 'react'
import { Platform } from 'react-native'
import Constants from 'expo-constants'
import { openLink } from '@/ui/openLink'
import { OTAUpdateModal } from './OTAUpdateModal'
import { checkVersions, storePage } from './storeVersions'
import { updateApp } from './updateApp'
import { UpdateModal } from './UpdateModal'

/** Whoever still has this version is sent to the store. */
const retiredVersion = '1.4.8'

/** Looks for newer versions once, when the app starts. */
export function AppUpdate() {
  const [isUpdating, setUpdating] = useState(false)
  const [isUpdateAvailable, setUpdateAvailable] = useState(Constants.expoConfig?.version === retiredVersion)
  useEffect(() => {
    if (Platform.OS === 'web') return
    void updateApp(setUpdating)
    void checkVersions()
  }, [])

  const close = () => setUpdateAvailable(false)
  const openStore = () => {
    close()
    void openLink(storePage)
  }
  // The notice takes precedence. A dialog that is still due shows once the notice has gone.
  return isUpdating ? (
    <OTAUpdateModal />
  ) : (
    <UpdateModal isVisible={isUpdateAvailable} onUpdateClick={openStore} closeModal={close} />
  )
}
