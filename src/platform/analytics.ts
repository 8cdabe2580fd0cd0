type Parameters = Record<string, string | number>

interface Service {
  capture(event: string, parameters?: Parameters): void
}

let service: Promise<Service> | undefined

/** Until this is called every event is dropped. */
export function startAnalytics(key: string, host?: string) {
  service = import('posthog-react-native').then(({ default: PostHog }) => new PostHog(key, { host }))
}

/** Hands an event over and forgets it: nobody waits for the service, and a refusal changes nothing. */
export function logEvent(name: string, parameters?: Parameters) {
  service?.then((ready) => ready.capture(name, parameters)).catch(() => undefined)
}

export const logScreenView = (name: string) =>
  logEvent('screen_view', { screen_name: name, screen_class: name })
