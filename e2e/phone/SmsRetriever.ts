type Listener = (event: { message: string }) => void

/** The system's reader of text messages: each time it is started it hands over one, if that names the app. */
export class SmsRetriever {
  static readonly hash = 'Qx7+pL4821k'
  #listeners = new Set<Listener>()
  isListening = false

  /** What the app sees of it. */
  readonly module = {
    getHash: async () => [SmsRetriever.hash],
    startOtpListener: async () => (this.isListening = true),
    stopSmsRetriever: async () => void (this.isListening = false),
    addListener: (event: string, listener: Listener) => {
      if (event === 'onSmsReceived') this.#listeners.add(listener)
      return { remove: () => this.#listeners.delete(listener) }
    },
  }

  receive(message: string) {
    if (!this.isListening || !message.includes(SmsRetriever.hash)) return
    this.isListening = false
    for (const listener of [...this.#listeners]) listener({ message })
  }
}
