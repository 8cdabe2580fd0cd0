import { theme } from '@/core/theme'
import { CustomText } from '../CustomText'

/** Marks what must be filled in. */
export const SetricSign = () => <CustomText style={{ color: theme.colors.red }}> *</CustomText>
