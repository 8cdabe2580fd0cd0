/** A browser tab is reached by its own events, so any name will do. */
export const registerForPushNotificationsAsync = (_projectId: string) => Promise.resolve('browser')
