import { theme } from '@/core/theme'
import { CustomText } from '@/ui/CustomText'

const note = (words: string) => <CustomText style={{ color: theme.colors.red }}>Note:{words}</CustomText>

/** What stands under the documents that are most often turned down. */
export const signatureNote = note('Please ensure your signature matches your Emirates ID signature')
export const sampleNote = note(
  'Please check the sample, other documents will not be accepted and may delay the process',
)
