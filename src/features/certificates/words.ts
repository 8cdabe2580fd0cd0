/** What the two NOC forms say. */
export const nocWords = {
  keepsTitle: true,
  paymentTitle: 'nocTraffic',
  waiting: 'Uploading Files. Please wait, it might take a while.',
  // A function, unlike the refusal below, though its message does not depend on any argument.
  accepted: () => ({ message: 'Request added successfully!' }),
  refused: { message: 'Request Failed' },
}

/**
 * One constant for a refused request and a failed payment, so that both read the same.
 */
export const tawtheeqFailed = 'Request Failed !'

/** What the two Tawtheeq forms say. */
export const tawtheeqWords = {
  aboveDebt: { unitLabel: 'Unit', asterisk: false },
  terms: '<ul><li>Tawtheeq Contract terms and condition</li></ul>',
  waiting: 'Uploading Files',
  accepted: 'Success adding Tawtheeq contract request!',
  refused: { message: tawtheeqFailed },
  paymentFailed: tawtheeqFailed,
}
