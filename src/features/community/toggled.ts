/** Takes out what was chosen, and adds anything else at the end: the server is told the order of choosing. */
export const toggled = <Choice>(chosen: readonly Choice[], one: Choice) =>
  chosen.includes(one) ? chosen.filter((other) => other !== one) : [...chosen, one]
