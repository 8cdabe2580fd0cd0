/** A browser has no installation to attribute. */
export const startAttribution = (_appToken: string) => undefined
export const logMilestone = (_eventToken: string) => undefined
