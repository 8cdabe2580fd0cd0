/*
 * Asks the user to agree to terms, with link rows that open the texts and one button that submits.
 * Which rows appear depends on three separate props, and their handlers are shared between them.
 * Neither the links nor the button closes the dialog by itself; the caller does so through
 * `isVisible`.
 */
import { StyleSheet, View } from 'react-native'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from '../CustomText'
import { Touch } from '../Touch'
import { DialogButton } from './DialogButton'
import { DialogLayer } from './DialogLayer'

interface PopupModalProps {
  isVisible: boolean
  closeModal?: () => void
  modalType?: 'Conditions'
  /** The terms that the first row opens; null, or a text that says nothing, leaves the row out. */
  TermsandCondition?: string | null
  /**
   * Opens two of the rows: the first one, for the terms, and the community rules.
   */
  onTcTapped?: () => void
  showTandC?: boolean
  /**
   * A handler despite its name: it opens the row that `showTandC` turns on.
   */
  showMoveinModal?: () => void
  showMoveinTerms?: boolean
  confirmText?: string
  /**
   * Runs on "I AGREE" whether or not a link was opened.
   */
  onSubmitTapped: () => void
}

/**
 * Values that count as no terms, including the words "undefined" and "null" as text. `undefined`
 * itself is not among them, so leaving the prop out keeps the row.
 */
const nothing: unknown[] = [null, '', 'undefined', 'null']

/** Asks for the terms to be accepted before something is sent. */
export function PopupModal({
  isVisible,
  closeModal,
  TermsandCondition,
  onTcTapped,
  showTandC,
  showMoveinModal,
  showMoveinTerms,
  confirmText,
  onSubmitTapped,
}: PopupModalProps) {
  // The terms text only decides whether its row is there and is not drawn. The first two rows can
  // both show under the same title, which is why the index is the key below. With no row to show,
  // the list is empty and only `confirmText` can fill the space.
  const links = [
    { title: 'Terms & Conditions', open: onTcTapped, isShown: !nothing.includes(TermsandCondition) },
    { title: 'Terms & Conditions', open: showMoveinModal, isShown: showTandC },
    { title: 'Community Rules & Regulations', open: onTcTapped, isShown: showMoveinTerms },
  ].filter(({ isShown }) => isShown)
  return (
    <DialogLayer isVisible={isVisible} closeModal={closeModal} from="top" label="Accept Terms">
      <CustomText look="headH4" role="heading">
        Accept Terms
      </CustomText>
      <CustomText look="body" style={styles.text}>
        By submitting this form, you agree to the Morlen Terms & Conditions and Privacy Policy.
      </CustomText>
      <View style={styles.rows}>
        {links.map(({ title, open }, i) => (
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
      <DialogButton
        title="I AGREE"
        active
        onPress={onSubmitTapped}
        parentStyle={{ alignSelf: 'center', width: 200 }}
      />
    </DialogLayer>
  )
}

/**
 * `confirmText` uses `row` as well, so it gets the same lines and joins the last link without a
 * double border.
 */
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
})
