import { StyleSheet, View } from 'react-native'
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
      <View style={styles.rows}>
        {rows.map(([title, open], i) => (
          <Touch key={i} onPress={open} accessibilityRole="link" style={styles.row}>
            <CustomText look="headH6" style={[styles.text, styles.link]}>
              {title}
            </CustomText>
          </Touch>
        ))}
        {confirmText ? (
          <CustomText look="body" style={[styles.row, styles.text]}>
            {confirmText}
          </CustomText>
        ) : null}
      </View>
      <KeldButton title="I AGREE" active onPress={rest.onSubmitTapped} parentStyle={styles.agree} />
    </DialogLayer>
  )
}

const styles = StyleSheet.create({
  text: { textAlign: 'center', lineHeight: 20 },
  rows: { alignSelf: 'stretch' },
  row: {
    alignItems: 'center',
    paddingVertical: 14,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    // Neighbours share their line.
    marginTop: -1,
    borderColor: theme.colors.lightGray9,
  },
  link: { color: theme.colors.primary, ...getAppFont('SemiBold') },
  agree: { width: 200, borderRadius: 30 },
})
