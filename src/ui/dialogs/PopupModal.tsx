import { StyleSheet } from 'react-native'
import { getAppFont, theme } from '@/core/theme'
import { KeldButton } from '../buttons/KeldButton'
import { CustomText } from '../CustomText'
import { Touch } from '../Touch'
import { DialogLayer } from './DialogLayer'

interface PopupModalProps {
  isVisible: boolean
  closeModal?: () => void
  modalType?: 'Conditions'
  /** The terms that the first row opens; null, or a text that says nothing, leaves the row out. */
  TermsandCondition?: string | null
  onTcTapped?: () => void
  showTandC?: boolean
  showMoveinModal?: () => void
  showMoveinTerms?: boolean
  confirmText?: string
  onSubmitTapped: () => void
}

const nothing: unknown[] = [null, '', 'undefined', 'null']

/** Asks for the terms to be accepted before something is sent. */
export function PopupModal({
  isVisible,
  closeModal,
  TermsandCondition,
  confirmText,
  ...rest
}: PopupModalProps) {
  const rows = [
    !nothing.includes(TermsandCondition) && (['Terms & Conditions', rest.onTcTapped] as const),
    rest.showTandC && (['Terms & Conditions', rest.showMoveinModal] as const),
    rest.showMoveinTerms && (['Community Rules & Regulations', rest.onTcTapped] as const),
  ].filter((row) => row !== false && row !== undefined)
  return (
    <DialogLayer isVisible={isVisible} closeModal={closeModal} from="top" label="Accept Terms">
      <CustomText look="headH4">Accept Terms</CustomText>
      <CustomText look="body" style={styles.text}>
        By submitting this form, you agree to the Morlen Terms & Conditions and Privacy Policy.
      </CustomText>
      {rows.map(([title, open], i) => (
        <Touch key={i} onPress={open} accessibilityRole="link" style={styles.row}>
          <CustomText look="headH6" style={styles.link}>
            {title}
          </CustomText>
        </Touch>
      ))}
      {confirmText ? (
        <CustomText look="body" style={[styles.row, styles.text]}>
          {confirmText}
        </CustomText>
      ) : null}
      <KeldButton title="I AGREE" active onPress={rest.onSubmitTapped} parentStyle={styles.agree} />
    </DialogLayer>
  )
}

const styles = StyleSheet.create({
  text: { textAlign: 'center', lineHeight: 20 },
  row: {
    alignSelf: 'stretch',
    alignItems: 'center',
    paddingVertical: 8,
  },
  link: { color: theme.colors.primary, ...getAppFont('SemiBold') },
  agree: { width: 200, borderRadius: 30 },
})
