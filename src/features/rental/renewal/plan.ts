import { flagsOf, settledBy, type Offer } from './offer'

/** The tenant's answer, as `process_type` has it. */
export const answers = { renew: 1, otherTerms: 2, decline: 0 } as const
export const methods = { cheques: 1, wire: 2 } as const

/** What the tenant has chosen on this visit. Each choice empties those below it. */
export interface Choices {
  answer?: number
  settlement?: number
  method?: number
}

/** The one thing that Submit sends. To "agree" is to renew now and bring the cheques later. */
export type Path = 'decline' | 'terms' | 'online' | 'letter' | 'cheques' | 'wire' | 'agree'

/** The answer chosen wins over what the record suggests. Without a path there is nothing to send yet. */
function pathOf(offer: Offer, { answer, settlement, method }: Choices): Path | undefined {
  const flags = flagsOf(offer)
  if (flags.hasDeclined || flags.isPaidByCard) return undefined
  if (answer === answers.decline) return 'decline'
  if (answer === answers.otherTerms) return 'terms'
  if (flags.choice === settledBy.card) return 'online'

  const renews = answer === answers.renew
  if (!renews && flags.shortPeriodSet) return flags.otherTermsNoReasons ? 'terms' : undefined
  if (flags.answerLocked || !flags.chequesNotUploaded) return undefined
  if (settlement === settledBy.letter) return 'letter'
  if (method) return method === methods.wire ? 'wire' : 'cheques'
  if (renews) return offer.propertyUsers.is_grouped == null ? 'cheques' : 'agree'

  const choseCheques = (settlement ?? flags.choice) === settledBy.cheques
  const owesCheques = flags.loiReviewed || (flags.owesSettlement && choseCheques)
  return owesCheques && !flags.isGrouped ? 'cheques' : undefined
}

/** Where offer and choices lead. What is shown, what is checked and what is sent all follow from this. */
export function planOf(offer: Offer, choices: Choices) {
  const flags = flagsOf(offer)
  const { choice, chargesDue, loiReviewed, loiAccepted } = flags
  const path = pathOf(offer, choices)
  const renews = choices.answer === answers.renew
  const byCheques = choices.settlement === settledBy.cheques

  const isOpen = !flags.hasDeclined && !flags.answerLocked && flags.chequesNotUploaded
  const settles = isOpen && path !== 'decline' && path !== 'terms' && path !== 'online'
  const isUnsettled = flags.owesSettlement && choice === undefined
  const asksSettlement = settles && (renews || loiReviewed || flags.chequesAwaited || isUnsettled)
  const asksMethod =
    settles && path !== 'letter' && (byCheques || choice === settledBy.cheques || loiReviewed)
  const isFullYear = choice === settledBy.cheques && offer.shortTermRequested === 0

  const chargesShownOn: Partial<Record<Path, boolean>> = {
    online: true,
    wire: byCheques,
    cheques: byCheques || loiAccepted || isFullYear,
  }
  const showsCharges = chargesDue && Boolean(path && chargesShownOn[path])
  const isChosen = path !== undefined && path !== 'agree'
  const isAllSaid = flags.hasReplied && !path && !asksSettlement && !asksMethod

  return {
    ...flags,
    ...choices,
    path,
    asksSettlement,
    asksMethod,
    /** Of the full year; those of a short period go with its last day. */
    showsCharges,
    sendsCharges:
      chargesDue && (path === 'online' || (path === 'cheques' && byCheques && choices.method !== undefined)),
    showsSubmit: isOpen && !isAllSaid && (choice !== 0 || isChosen),
  }
}
export type Plan = ReturnType<typeof planOf>
