/**
 * Builds the move-in terms as one HTML page with a numbered list, once, when the module loads. The
 * array's order is the numbering the reader sees, so a rule put in the middle renumbers those
 * after it.
 */
const rules = [
  'All mandatory documents must be handed in before any move-in. Please see the required documents section.',
  'Please take care that the common areas are not damaged during the move.',
  'The cost of repairing any such damage is charged to the unit.',
  'Please leave the common areas clean after the move, and dispose of all waste in the places provided.',
  'Oversized cartons and rubbish may not be left in corridors, lobbies, stairways or garbage rooms. The resident or the movers must remove them from the community.',
  'Penalties may be charged where these rules are not kept.',
  'The vehicles of movers must keep within the height limit shown at the entrance of the car park.',
  'The management is not liable for accidents or injuries during the move. The resident and the movers must take all safety precautions.',
  'The management is not liable for any claims that arise from the move.',
  'Occupants, and the service firms that they engage, must comply with the community rules at all times.',
]

/**
 * Each rule goes in as raw markup, so a literal < or & has to be written as an entity. Joining
 * with '' keeps commas out from between the items.
 */
export const moveInTermsHtml = `<html><body><ol>${rules.map((rule) => `<li>${rule}</li>`).join('')}</ol></body></html>`
