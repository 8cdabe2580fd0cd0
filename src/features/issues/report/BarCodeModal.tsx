/*
 * Opens a sheet with a live camera and hands on one QR code. `Scanner` owns the zoom, which
 * `ZoomSlider` sets and `QrCamera` receives, and swaps the picture for an explanation once the
 * camera is refused. It does not close the sheet after a read: the owner does that by unmounting
 * it, and the next opening starts with fresh state.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { theme } from '@/core/theme'
import { QrCamera } from '@/platform/QrCamera'
import type { QrCameraProps } from '@/platform/QrCamera.types'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { CustomText } from '@/ui/CustomText'
import { useIsOnTop } from '@/ui/hooks/useIsOnTop'
import { Modal } from '@/ui/sheets/Modal'
import { ZoomSlider } from './ZoomSlider'

interface BarCodeModalProps {
  /** Told the first code only: a camera sees it many times before the sheet is gone. */
  handleBarCodeScanned: QrCameraProps['onRead']
  onClose: () => void
}

/** The camera, until it has read a QR code. */
export const BarCodeModal = (props: BarCodeModalProps) => (
  <Modal
    showModal
    title="Scan QR"
    onBgPress={props.onClose}
    contentViewStyle={styles.panel}
    bodyStyle={styles.panel}
    body={<Scanner {...props} />}
  />
)

function Scanner({ handleBarCodeScanned, onClose }: BarCodeModalProps) {
  const [zoom, setZoom] = useState(0)
  // Once set it stays so until the sheet is opened anew.
  const [isRefused, setIsRefused] = useState(false)
  // The camera is mounted just while this holds; the frame and the slider stay.
  const isOnTop = useIsOnTop()
  // A ref, because several reads can arrive before React renders again. State would still be false
  // for the second of them and let it through.
  const hasRead = useRef(false)
  const read: QrCameraProps['onRead'] = (code) => {
    if (hasRead.current) return
    // Set before the handler is called, so that a read during that call is dropped too.
    hasRead.current = true
    handleBarCodeScanned(code)
  }
  return (
    <>
      <View style={styles.picture}>
        {isRefused ? (
          <View role="alert" style={styles.refusal}>
            <CustomText look="headH5" style={styles.words}>
              No access to camera
            </CustomText>
            <CustomText look="body" style={styles.words}>
              Allow the camera in your settings, or choose the place in the form.
            </CustomText>
          </View>
        ) : (
          <>
            {isOnTop && <QrCamera zoom={zoom} onRead={read} onRefused={() => setIsRefused(true)} />}
            <View style={styles.sight} />
            <ZoomSlider value={zoom} onChange={setZoom} />
          </>
        )}
      </View>
      <KeldButton title="CLOSE" onPress={onClose} parentStyle={styles.close} />
    </>
  )
}

const { white, grey3 } = theme.colors
const styles = StyleSheet.create({
  panel: { flex: 1 },
  picture: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: grey3,
  },
  sight: { width: 220, height: 220, borderWidth: 3, borderRadius: 24, borderColor: white },
  refusal: { gap: 8, padding: 32 },
  words: { color: white, textAlign: 'center' },
  close: { margin: 16 },
})
