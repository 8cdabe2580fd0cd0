/*
 * Offers the access cards of a community and turns an order for them into a priced service
 * request. The checks, the recorded names and the price all go through `ordered`, which matches
 * the submitted card types against one fixed list. A request that costs something opens a payment,
 * and its status moves on through the callback given to that payment.
 */
import type { Form } from '../form.ts'
import type { Call } from '../route.ts'
import type { Town } from '../town.ts'
import { openTransaction } from './gateway.ts'

/**
 * Used for the amount due and also sent with the price list, so that the app and the charge work
 * with the same rate.
 */
const vat_percent = 5
const reasons: Record<string, string> = { 64: 'Damage', 55: 'Lost', 65: 'Replacement Card Only' }

/**
 * Prices are text, per card and before VAT.
 */
const cards = [
  { id_community: '12', id_community_access_card: 301, card_name: 'Building card', price: '100.00' },
  { id_community: '12', id_community_access_card: 302, card_name: 'Parking card', price: '157.50' },
  { id_community: '12', id_community_access_card: 303, card_name: 'Pool wristband', price: '0.00' },
  { id_community: '27', id_community_access_card: 311, card_name: 'Gate sticker', price: '0.00' },
]

/**
 * Ids are numbers here but arrive as text, hence the template string. Unknown ids drop out, and a
 * type sent twice counts once.
 */
const ordered = ({ list }: Call) =>
  cards.filter((card) => list('access_card_type').includes(`${card.id_community_access_card}`))

/** Access cards: some free, some paid for by the piece. */
export const accessCardForm = (town: Town): Form => ({
  service: '6',
  needs: ['access_card_type', 'id_main_category', 'number_of_card'],
  // Gives the message if a chosen card belongs to another community, and false otherwise.
  refuses: (call) =>
    ordered(call).some((card) => card.id_community !== call.text('id_community')) &&
    'This community has no such card',
  record: (_, call) => ({
    sub_category: reasons[call.text('id_main_category')],
    card_name: ordered(call)
      .map((card) => card.card_name)
      .join(', '),
  }),
  filed: (one, call) => {
    const price = ordered(call).reduce((sum, card) => sum + Number(card.price), 0)
    // Multiplying by 105 gives hundredths, which are rounded before the division: one card at
    // 157.50 gives 16537.5, then 16538, then 165.38.
    const due = Math.round(price * Number(call.text('number_of_card')) * (100 + vat_percent)) / 100
    // Free cards give 0, so no payment is opened and nothing is added to the answer.
    return due ? { data: { transaction_id: openTransaction(town, due, () => (one.status = 60)) } } : undefined
  },

  routes: {
    '/ServiceRequest/getCommunityAccessCardPrice': ({ text }) => ({
      access_card: cards.filter((card) => card.id_community === text('id_community')),
      vat_percent,
    }),
    // Every unit was given one of each kind.
    '/ServiceRequest/getPropertiAccessCardList': ({ text }) => ({
      allocatedCard: cards
        .filter(
          (card) =>
            card.id_community === town.units.find((unit) => unit.id_property === text('unit'))?.id_community,
        )
        .map(({ id_community_access_card: type, card_name }) => ({
          id_access_card: `${type}`,
          id_allocated: `${text('unit')}${type}`,
          card_name,
          card_number: `${type}-${text('unit')}`,
        })),
    }),
  },
})
