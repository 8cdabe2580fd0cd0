import { emailRow, mobileRow, optionsOf } from '@/ui/forms/commonRows'
import { requiredChoice } from './rows'

/** The rows of both forms about a member, as far as they are the same. */
export const memberFields = {
  name: { kind: 'text', label: 'Name', autoCapitalize: 'words' },
  email: emailRow,
  mobile_no: mobileRow('Mobile'),
  gender: { ...requiredChoice, label: 'Gender', options: optionsOf(['Male', 'Female']) },
} as const
