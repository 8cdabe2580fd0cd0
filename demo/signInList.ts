import { signIns } from './residents.ts'

/** The sample accounts, as the terminal shows them. */
export const signInList = signIns
  .map(({ email, password, name, about }) => `  ${email.padEnd(20)} ${password.padEnd(9)} ${name}, ${about}`)
  .join('\n')

if (import.meta.main) console.log(`Sign in as\n${signInList}\n`)
