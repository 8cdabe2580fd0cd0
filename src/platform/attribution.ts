import { Adjust, AdjustConfig, AdjustEvent } from 'react-native-adjust'

let isOn = false

/** Tells which campaign brought an installation. Silent until the build has a token. */
export function startAttribution(appToken: string) {
  if (!appToken) return
  Adjust.initSdk(new AdjustConfig(appToken, AdjustConfig.EnvironmentProduction))
  isOn = true
}

export function logMilestone(eventToken: string) {
  if (isOn && eventToken) Adjust.trackEvent(new AdjustEvent(eventToken))
}
