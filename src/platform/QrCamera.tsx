import { useEffect, useEffectEvent } from 'react'
import { StyleSheet } from 'react-native'
import { CameraView, useCameraPermissions } from './Camera'
import type { QrCameraProps } from './QrCamera.types'

/** Fills its parent with what the camera sees, and reads the QR codes in it. */
export function QrCamera({ zoom, onRead, onRefused }: QrCameraProps) {
  const [permission, ask] = useCameraPermissions()
  const refuse = useEffectEvent(onRefused)
  useEffect(() => {
    ask().then(
      ({ granted }) => granted || refuse(),
      () => refuse(),
    )
  }, [ask])

  if (!permission?.granted) return null
  return (
    <CameraView
      zoom={zoom}
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={onRead}
      onMountError={onRefused}
      style={StyleSheet.absoluteFill}
    />
  )
}
