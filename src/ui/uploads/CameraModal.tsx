/*
 * Takes one picture with the device's camera and hands it to the parent. CameraModal is the gate:
 * it asks for permission when needed and mounts the Viewfinder only while it is wanted, on top and
 * allowed. The Viewfinder holds the camera and, after a successful shot, passes the picture on and
 * then asks to be closed.
 */
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { CameraView, useCameraPermissions, type CameraType, type TakenPicture } from '@/platform/Camera'
import { theme } from '@/core/theme'
import { CloseButton } from '../buttons/CloseButton'
import { KeldButton } from '../buttons/KeldButton'
import { CustomText } from '../CustomText'
import { useIsOnTop } from '../hooks/useIsOnTop'
import { Layer } from '../layers/Layer'
import { Touch } from '../Touch'

interface CameraModalProps {
  isModalVisible?: boolean
  onClose: () => void
  passImageToParent: (picture: TakenPicture) => void
}

/** The app's own camera, over the whole screen. */
export function CameraModal({ isModalVisible = false, onClose, passImageToParent }: CameraModalProps) {
  const [permission, ask] = useCameraPermissions()
  // Beneath another screen the camera must not run on.
  const isOnTop = useIsOnTop()
  // True while the user has not yet answered the permission question; it says nothing of whether
  // the modal is open.
  const isOpen = permission?.status === 'undetermined'
  // Asks only once the camera is wanted, not when the component mounts. An answer changes the
  // status, so `isOpen` turns false and the question is not repeated.
  useEffect(() => {
    if (isModalVisible && isOpen) void ask()
  }, [isModalVisible, isOpen, ask])

  // `permission` is empty until its state has been read. Leaving here unmounts the Viewfinder, so
  // after being covered by another screen it starts again with the back camera.
  if (!isModalVisible || !isOnTop || !permission || isOpen) return null
  // Drawn where the component itself stands, not in a Layer over the screen.
  if (!permission.granted) return <CustomText look="body">No access to camera</CustomText>
  return (
    <Layer onBack={onClose}>
      <Viewfinder onClose={onClose} onPicture={passImageToParent} />
    </Layer>
  )
}

function Viewfinder({ onClose, onPicture }: { onClose: () => void; onPicture: (p: TakenPicture) => void }) {
  const [facing, setFacing] = useState<CameraType>('back')
  const camera = useRef<CameraView>(null)
  const { top, bottom } = useSafeAreaInsets()

  // Without a mounted camera the optional chain gives undefined, the same result as a refused
  // shot, so one check below covers both.
  const shoot = async () => {
    // It refuses while it is still taking the last one, or is closed meanwhile. The shutter can be pressed again.
    const picture = await camera.current
      ?.takePictureAsync({ quality: 0.1, base64: true })
      .catch(() => undefined)
    // Leaves the viewfinder open and calls neither callback.
    if (!picture) return
    // Goes before `onClose`, so the parent has the picture by the time it is asked to close.
    onPicture(picture)
    onClose()
  }
  return (
    <View style={[styles.screen, { paddingBottom: bottom + 16 }]}>
      <CameraView ref={camera} facing={facing} style={styles.preview} />
      <CloseButton
        onPress={onClose}
        size={28}
        color={theme.colors.white}
        style={[styles.close, { top: top + 16 }]}
      />
      <Touch onPress={shoot} accessibilityLabel="Take a Photo" style={styles.shutter} />
      <KeldButton
        active
        title="FLIP CAMERA"
        onPress={() => setFacing(facing === 'back' ? 'front' : 'back')}
        parentStyle={styles.flip}
      />
    </View>
  )
}

/**
 * The shutter takes up no height of its own: -94 + 70 + 24 = 0. It therefore lies over the lower
 * edge of the preview, 24 points above its end, instead of pushing the preview up.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.grey3 },
  preview: { flex: 1 },
  close: { position: 'absolute', right: 20 },
  shutter: {
    width: 70,
    height: 70,
    borderRadius: 35,
    marginTop: -94,
    marginBottom: 24,
    alignSelf: 'center',
    backgroundColor: theme.colors.white,
  },
  flip: { marginTop: 16, marginHorizontal: 20 },
})
