import { useEffect, useState } from 'react'
import { Platform } from 'react-native'
import { OTAUpdateModal } from './OTAUpdateModal'
import { checkVersions } from './storeVersions'
import { updateApp } from './updateApp'

/** Looks for newer versions once, when the app starts. */
export function AppUpdate() {
  const [isUpdating, setUpdating] = useState(false)
  useEffect(() => {
    if (Platform.OS === 'web') return
    void updateApp(setUpdating)
    void checkVersions()
  }, [])
  return isUpdating && <OTAUpdateModal />
}
