/*
 * Shows an icon, a fixed heading and up to four lines of text in a dialog that comes from the top.
 * The OK button, a press beside the box and the back key all run `closeModal`, and the caller then
 * has to turn `isVisible` off.
 */
import { getAppFont } from '@/core/theme'
import { CustomText } from '../CustomText'
import { DialogButton } from './DialogButton'
import { DialogLayer } from './DialogLayer'
import { Notice } from './Notice'

interface AlertPopModelProps {
  isVisible: boolean
  closeModal: () => void
  modalType?: 'Conditions'
  /** The kind of notice, which chooses the icon. */
  message?: string
  information?: string
  information2?: string
  information3?: string
  information4?: string
}

/** A short notice headed "Message". */
export function AlertPopModel({
  isVisible,
  closeModal,
  message,
  information = '',
  information2,
  information3,
  information4,
}: AlertPopModelProps) {
  // Empty lines are skipped while drawing, not filtered out before, so the index still names the
  // prop: `i === 2` makes `information3` bold even when `information2` is missing. The first line
  // is drawn even if empty.
  const lines = [information, information2, information3, information4]
  return (
    <DialogLayer isVisible={isVisible} closeModal={closeModal} from="top" label="Message">
      <Notice icon={message} title="Message" />
      {lines.map((line, i) =>
        line || i === 0 ? (
          <CustomText key={i} look="headH6" style={[{ alignSelf: 'stretch' }, i === 2 && getAppFont('Bold')]}>
            {line}
          </CustomText>
        ) : null,
      )}
      <DialogButton
        title="OK"
        active
        onPress={closeModal}
        parentStyle={{ alignSelf: 'center', width: 200 }}
      />
    </DialogLayer>
  )
}
