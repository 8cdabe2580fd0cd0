let service: Promise<typeof import('react-native-adjust')> | undefined

/** Tells which campaign brought an installation. Silent until the build has a token. */
export function startAttribution(appToken: string) {
  if (!appToken) return
  service = import('react-native-adjust').then((ready) => {
    ready.Adjust.initSdk(new ready.AdjustConfig(appToken, ready.AdjustConfig.EnvironmentProduction))
    return ready
  })
}

/** Nobody waits for it, and a refusal changes nothing. */
export function logMilestone(eventToken: string) {
  if (!eventToken) return
  service
    ?.then(({ Adjust, AdjustEvent }) => Adjust.trackEvent(new AdjustEvent(eventToken)))
    .catch(() => undefined)
}
