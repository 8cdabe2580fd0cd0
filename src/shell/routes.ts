import type { Screens } from './screens'

/** The screens of the shell itself: signing in, and whatever the start of the app may open. */
export const shellScreens: Screens = {}
