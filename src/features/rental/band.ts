/** The rents that may be asked for, both ends included. It doubles as a field's rules. */
interface Band {
  minValue: number
  maxValue: number
}

/** So many per cent around a rent. No amount lies in the band of a rent that is unknown. */
export const bandAround = (rent = NaN, below: number, above: number): Band => ({
  minValue: rent - (rent * below) / 100,
  maxValue: rent + (rent * above) / 100,
})

/** What somebody is told whose amount lies outside the band. */
export function outsideOf({ minValue, maxValue }: Band, amount: number) {
  if (!(amount < minValue || amount > maxValue)) return undefined
  return {
    title: `Entered amount is ${amount < minValue ? 'low' : 'high'}`,
    message: 'Please Contact PM Admin for further enquiry',
  }
}

export const installmentRules = { isRequired: true, upperLimit: 6 }
