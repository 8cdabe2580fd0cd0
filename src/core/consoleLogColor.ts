const codes = { red: 31, green: 32, yellow: 33, blue: 34 }

/** Makes a value easy to spot in the debug console. */
export const CONSOLE_LOG_COLOR = (color: keyof typeof codes, value: unknown, label = '===========>>>') =>
  console.log(`\x1b[${codes[color]}m${label}`, value, '\x1b[0m')
