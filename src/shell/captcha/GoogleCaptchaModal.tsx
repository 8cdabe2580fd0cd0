/*
 * Shows the captcha page in a sheet above a loading mask and hands its reply on; a press on the
 * ground or the cross closes it without one.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import type { ServerReply } from '@/core/records'
import { theme } from '@/core/theme'
import { CloseButton } from '@/ui/buttons/CloseButton'
import { useIsSettled } from '@/ui/hooks/useIsSettled'
import { LoaderMask } from '@/ui/LoaderMask'
import { SheetFrame } from '@/ui/sheets/Sheet'
import { GoogleReCaptcha } from './GoogleReCaptcha'

interface GoogleCaptchaModalProps {
  /**
   * Gets failed replies as well, despite its name, so the receiver must look at what the reply
   * says.
   */
  submitSuccess: (reply: ServerReply) => void
  onClose: () => void
}

/** A sheet without a ground of its own: the challenge, should there be one, covers the turning wheel. */
export function GoogleCaptchaModal({ submitSuccess, onClose }: GoogleCaptchaModalProps) {
  // In a window 800 high the sheet takes 750, and it follows when the window changes.
  const { height } = useWindowDimensions()
  // The cross rises to where Submit was.
  const isSettled = useIsSettled()
  // Until the sheet has settled the cross ignores presses, so a second tap meant for Submit does
  // not close it.
  return (
    <SheetFrame
      onGround={onClose}
      height={Math.round(height) - 50}
      label="Captcha"
      style={styles.clear}
      header={
        <CloseButton
          onPress={() => isSettled && onClose()}
          size={24}
          color={theme.colors.white}
          style={styles.close}
        />
      }
    >
      <View style={StyleSheet.absoluteFill}>
        <LoaderMask backgroundColor="transparent" />
      </View>
      <GoogleReCaptcha submitSuccess={submitSuccess} />
    </SheetFrame>
  )
}

const styles = StyleSheet.create({
  clear: { backgroundColor: 'transparent' },
  close: { alignSelf: 'flex-end', padding: 16 },
})
