/** What shall go wrong with a call. An empty fault lets it through, so that a later one can be hit. */
export interface Fault {
  /** Milliseconds to wait before anything else happens. */
  delay?: number
  /** No answer at all: the connection breaks. */
  drop?: boolean
  status?: number
  body?: unknown
  text?: string
}

export function createFaults() {
  let planned: { call: string; fault: Fault; times: number }[] = []
  return {
    /** Plans a fault for the next calls whose path ends like this; `Infinity` lasts until `clear`. */
    next(call: string, fault: Fault, times = 1) {
      planned.push({ call, fault, times })
    },
    clear() {
      planned = []
    },
    take(path: string): Fault {
      const plan = planned.find((one) => path.endsWith(one.call))
      if (!plan) return {}
      plan.times -= 1
      if (plan.times <= 0) planned = planned.filter((one) => one !== plan)
      return plan.fault
    },
  }
}

export const wait = (delay: number) => new Promise((resolve) => setTimeout(resolve, delay))

/** The answer that a fault gives in place of the real one, if any. */
export function faultyAnswer({ status, body, text }: Fault): Response | undefined {
  if (body !== undefined) return Response.json(body, { status })
  if (text !== undefined || status !== undefined) return new Response(text ?? '', { status })
  return undefined
}
