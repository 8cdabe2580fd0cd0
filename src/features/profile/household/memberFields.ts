import { optionsOf, requiredChoice } from './rows'

/** The rows of both forms about a member, as far as they are the same. */
export const memberFields = {
  name: { kind: 'text', label: 'Name', autoCapitalize: 'words' },
  email: {
    kind: 'text',
    label: 'Email',
    asterisk: true,
    rules: { isEmail: true },
    keyboardType: 'email-address',
    autoCapitalize: 'none',
  },
  mobile_no: {
    kind: 'phone',
    label: 'Mobile',
    rules: { isRequired: true },
    errorText: 'Please enter valid phone number',
  },
  gender: { ...requiredChoice, label: 'Gender', options: optionsOf(['Male', 'Female']) },
} as const
