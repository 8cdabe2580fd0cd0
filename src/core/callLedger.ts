import { isSameBody } from './records'

/**
 * What the app knows of the calls under way, so that an answer that comes too late changes nothing.
 */
export function createCallLedger() {
  let session = 0
  const newest = new Map<string, object>()
  const underWay = new Set<{ asked: unknown; sending: Promise<unknown> }>()

  return {
    /** The user has signed out: nothing that was begun before may be written any more. */
    endSession() {
      session++
      underWay.clear()
    },

    /** Tells, now and later, whether the user who began something is still the one signed in. */
    inSession() {
      const begun = session
      return () => begun === session
    },

    /**
     * Begins a call of a family and returns the question whether its answer is still wanted.
     * A further page of a list belongs to the list's last beginning; any other call makes the earlier ones old.
     */
    begin(family: string, furtherPage = false) {
      if (!furtherPage || !newest.has(family)) newest.set(family, {})
      const call = newest.get(family)
      const sameUser = this.inSession()
      return () => sameUser() && newest.get(family) === call
    },

    /** Sends once what is asked for twice while the first is still under way. */
    share<T>(asked: unknown, send: () => Promise<T>): Promise<T> {
      const sent = [...underWay].find((call) => isSameBody(call.asked, asked))
      if (sent) return sent.sending as Promise<T>
      const call: { asked: unknown; sending: Promise<T> } = {
        asked,
        sending: send().finally(() => underWay.delete(call)),
      }
      underWay.add(call)
      return call.sending
    },
  }
}

export type CallLedger = ReturnType<typeof createCallLedger>
