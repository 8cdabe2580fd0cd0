import { getAppFont } from '@/core/theme'
import { KeldButton } from '../buttons/KeldButton'
import { CustomText } from '../CustomText'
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
export function AlertPopModel({ isVisible, closeModal, message, information, ...more }: AlertPopModelProps) {
  const lines = [information ?? '', more.information2, more.information3, more.information4]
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
      <KeldButton title="OK" active onPress={closeModal} parentStyle={{ width: 200, borderRadius: 30 }} />
    </DialogLayer>
  )
}
