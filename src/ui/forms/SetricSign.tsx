import { theme } from '@/core/theme'
import { CustomText } from '../CustomText'

/** Marks what must be filled in. Its space does not break, so it never stands alone on a line. */
export const SetricSign = () => <CustomText style={{ color: theme.colors.red }}>{'\u00a0*'}</CustomText>
