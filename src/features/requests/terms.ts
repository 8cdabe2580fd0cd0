/**
 * Turns lists of clauses into HTML strings, one numbered paragraph for each clause. Numbers come
 * from the position, starting at 1, so adding or moving a clause renumbers those after it. Clause
 * text goes in as it stands and has to be valid inside HTML. The strings are built once, when the
 * module loads.
 */
const list = (clauses: string[]) => clauses.map((clause, i) => `<p>${i + 1}. ${clause}</p>`).join('')

/**
 * Kept as an array, not as finished text, because two sets of terms begin with it. A change here
 * reaches both.
 */
const moveOut = [
  'Residents must not cause any damage to the common areas while moving out.',
  'The Owners’ Association office will charge the cost of repairing any such damage to the unit.',
  'All areas must be cleaned and all waste disposed of promptly.',
  'Oversized cartons and garbage must not be left in the garbage chute, the garbage room or the common areas. Removing them is the resident’s duty.',
  'The movers’ vehicles must not exceed the permitted height.',
  'The Owners’ Association office and its associates are not liable for accidents or injuries. The resident and the moving company must take all safety precautions.',
  'The tenant must fulfil all contractual obligations towards the unit owner.',
  'Penalties apply to any breach of these terms or of the community rules.',
]

/**
 * MoveOut shows these unless the window says "Y" for a property manager, and so also while the
 * window is still unknown.
 */
export const moveOutTerms = list(moveOut)

/**
 * The clauses are joined before they are numbered, so the two extra ones follow the shared eight
 * as 9 and 10.
 */
export const managedMoveOutTerms = list([
  ...moveOut,
  'Keys and access cards must be handed to the security office right after the furniture and belongings have left the unit.',
  'All Clearances to be submitted within 3 days',
])

/**
 * Shares no clauses with the move-out terms, and its numbering starts again at 1.
 */
export const accessCardTerms = list([
  'When a lost or damaged card is replaced, the cards issued before are deactivated.',
  'A third party who collects cards needs an authorisation letter.',
  'Lost cards must be reported at once.',
  'Parking access and stickers are issued for the allotted bay only. No extra sticker is issued.',
  'A parking access card serves the resident’s own vehicle only. Unauthorised entry deactivates the card at once.',
  'Allotted parking bays may not be swapped.',
  'The active access cards may not outnumber the permitted occupants.',
])

/**
 * The last clause makes exceptions to the ones before it. No clause cites another by number, so
 * one can be inserted without rewording the rest.
 */
export const petTerms = list([
  'This application exempts nobody from the law, from the permits of government agencies or from the consent of Community Management.',
  'Every pet must be registered, except small fish in a secured aquarium. Community Management decides on applications through the portal.',
  'Pets must wear identification or a collar in the common areas at all times.',
  'Owners must follow the municipality’s rules on the control and health of pets. Dogs and cats must be microchipped and tagged. Unattended or unlicensed animals may be reported to the municipality.',
  'Pets are not allowed in the swimming pools, the gymnasium, the barbecue areas, the children’s playground, the clubhouse or the landscaped areas.',
  'Pets may use the designated pet zones only.',
  'No livestock or poultry may be kept anywhere in the community.',
  'Pets must be walked on a short leash, and never be left unattended or tied in a common area.',
  'Where there are service lifts, they should be preferred.',
  'Owners must clean up their pet’s waste at once.',
  'Owners pay for repairing, cleaning or deodorising whatever their pets damage.',
  'Pets must cause no nuisance: they must be house-trained, kept on a leash, and not bark or make noise excessively.',
  'A notice of violation must be complied with within 7 days. After that Community Management may have the pet removed or report it, at the owner’s cost.',
  'Service animals are exempt from rules that interfere with their duties. Exemptions must be asked for in writing.',
])
