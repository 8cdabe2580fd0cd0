/**
 * Builds the storage terms as one HTML text, which the checkout receives along with the booking.
 * The letters are part of each entry, so inserting or moving one means relettering those after it.
 */
const items = [
  'a. The owners’ association office facilitates no move-in without the mandatory documents.',
  'b. Residents make sure that moving in causes no damage to the common areas.',
  'c. Any such damage is repaired at the cost of the unit.',
  'd. All areas are to be cleaned, and waste disposed of, promptly.',
  'e. Oversized cartons and garbage go neither into the garbage chute, the garbage room nor the common areas. Their removal is the resident’s task.',
  'f. Penalties apply for any breach of the above.',
  'g. The movers’ vehicles must keep within the permitted height.',
  'h. The office and its associates are not liable for accidents or injuries. The resident and the moving company take all safety precautions.',
  'i. The office and its associates are not responsible or liable for any claim.',
  'j. Occupants, and the service firms that they appoint, follow the community rules and regulations at all times.',
  'k. Once paid, the rental fee is neither refundable nor transferable.',
]

/**
 * Entries go into the markup unescaped, so a literal `<` or `&` in one must be written as an
 * entity.
 */
export const storageTermsHtml = `<html>\n${items.map((item) => `<li>${item}</li>`).join('\n')}\n</html>`
