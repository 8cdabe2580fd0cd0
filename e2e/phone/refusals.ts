/** Android's views cast these to a number: a text, even "2%" or "auto", fails there. */
const numeric = /^(fontSize|letterSpacing|opacity|border\w*Width)$/

/** What Android would throw over, natively and past every boundary, when a view is given these properties. */
export const refusalsOf = (props: Record<string, unknown>) =>
  Object.entries(props)
    .filter(([name, value]) => numeric.test(name) && value !== null && value !== undefined)
    .filter(([name, value]) => typeof value !== 'number' || (name === 'fontSize' && !(value > 0)))
    .map(([name, value]) => `Android refuses ${name}: ${String(value)}`)
