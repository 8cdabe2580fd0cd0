import { requireOptionalNativeModule } from 'expo'
import type { AvasOtpAutofillModulesType } from '@avasapp/react-native-otp-autofill'

/**
 * Android's SMS retriever. Elsewhere there is none, and the keyboard itself offers the code of a message.
 * Asked for by name, because the package's own entry throws in a build without its native side.
 */
const retriever = requireOptionalNativeModule<AvasOtpAutofillModulesType>('AvasOtpAutofill')

/** A phone without Google's services refuses to listen: its user types the code. */
const ignore = () => undefined

/** Listens for the next message that holds a code of six digits, until the function it returns is called. */
export function onSmsCode(hear: (code: string) => void): () => void {
  if (!retriever) return ignore
  const listen = () => void retriever.startOtpListener().catch(ignore)
  const subscription = retriever.addListener('onSmsReceived', ({ message }) => {
    const code = /\b\d{6}\b/.exec(message)?.[0]
    // The system hands over one message, whatever it says, and then stops.
    if (code) hear(code)
    else listen()
  })
  listen()
  return () => {
    subscription.remove()
    retriever.stopSmsRetriever().catch(ignore)
  }
}

/** What a message must end with so that the system hands it to this app, where the system asks for that. */
export const getSmsHash = async (): Promise<string | undefined> => (await retriever?.getHash())?.[0]
