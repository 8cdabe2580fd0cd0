// What the tables of many forms have in common.

export const requiredText = 'This field is required.'

/** For a row that has no other rule than that it is filled in or chosen. */
export const mustGive = { rules: { isRequired: true }, errorText: requiredText } as const

export const emailRow = {
  kind: 'text',
  label: 'Email',
  asterisk: true,
  rules: { isEmail: true },
  keyboardType: 'email-address',
  autoCapitalize: 'none',
  autoCorrect: false,
} as const

/** The row of a mobile number that has to be given. */
export const mobileRow = (label: string) =>
  ({
    kind: 'phone',
    label,
    rules: { isRequired: true },
    errorText: 'Please enter valid phone number',
  }) as const

/** Options that are sent as they read. */
export const optionsOf = <Choice extends string | number>(values: readonly Choice[]) =>
  values.map((value) => ({ value, title: String(value) }))

export const emirates = optionsOf([
  'Abu Dhabi',
  'Ajman',
  'Dubai',
  'Fujairah',
  'Ras Al Khaimah',
  'Sharjah',
  'Umm Al Quwain',
])
