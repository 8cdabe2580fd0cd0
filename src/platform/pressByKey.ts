/** A phone's keyboard presses whatever can be pressed. */
export const pressByKey = undefined
