import X from 'lucide-react-native/icons/x'
import { theme } from '@/core/theme'
import { CustomText } from '../CustomText'
import { Touch } from '../Touch'
import { DialogLayer } from './DialogLayer'

/** A short instruction that leaves the screen below in sight. */
export const showInstructionMessage = (isVisible: boolean, text = '', close = () => undefined as void) => (
  <DialogLayer isVisible={isVisible} closeModal={close} label={text} style={{ backgroundColor: '#ffffffdd' }}>
    <Touch onPress={close} accessibilityLabel="Close" hitSlop={10} style={{ alignSelf: 'flex-end' }}>
      <X size={20} color={theme.colors.lightGray2} />
    </Touch>
    <CustomText look="body">{text}</CustomText>
  </DialogLayer>
)
