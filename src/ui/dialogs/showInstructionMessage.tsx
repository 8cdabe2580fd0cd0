import { theme } from '@/core/theme'
import { CloseButton } from '../buttons/CloseButton'
import { CustomText } from '../CustomText'
import { DialogLayer } from './DialogLayer'

/** A short instruction that leaves the screen below in sight. */
export const showInstructionMessage = (isVisible: boolean, text = '', close = () => undefined as void) => (
  <DialogLayer isVisible={isVisible} closeModal={close} label={text} style={{ backgroundColor: '#ffffffdd' }}>
    <CloseButton
      onPress={close}
      size={20}
      color={theme.colors.lightGray2}
      style={{ alignSelf: 'flex-end' }}
    />
    <CustomText look="body">{text}</CustomText>
  </DialogLayer>
)
