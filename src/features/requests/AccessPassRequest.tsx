/*
 * Orders access cards for a unit and, when the ticked types cost something, gives the request form
 * what it needs to take payment. The unit drives two loads: the price list of its community and
 * precinct, and the cards already issued for its property. The ticked types and the reason then
 * decide which issued cards are offered for selection. The form keeps ticks as ids, so every
 * render turns them back into records, from which the total, the visible rows and the request body
 * are derived.
 */
import { roundAmount } from '@/core/amounts'
import { sameId, type UnitRecord, type UserRecord } from '@/core/records'
import { amount, mapped, read, record, requiredId, rows, text, within, type Read } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { useUnitChoice } from '@/flows/place/useUnitChoice'
import { RequestForm } from '@/flows/request/RequestForm'
import { accessPassPriceAction, getOldAccessActions, myServiceRequestAction } from '@/server/actions/services'
import { mustGive } from '@/ui/forms/commonRows'
import { useForm } from '@/ui/hooks/useForm'
import { useLoad } from '@/ui/hooks/useLoad'
import { Loaded } from '@/ui/Loaded'
import { Loader } from '@/ui/Loader'
import { Note } from '@/ui/Note'
import { TryAgain } from '@/ui/TryAgain'
import { numbersOf } from './fields'
import { accessCardTerms } from './terms'
import { noTicks, ticked, TickList } from './TickList'
import { mustBePaid, transactionOf } from './transaction'

/**
 * The title shows the server's price text as it came, while `price` is the number that totals are
 * made from. A text of '50' gives "Name (AED 50)" and '0' still gives "(AED 0)", since only an
 * empty text leaves the bare name.
 */
const CardType = mapped(
  record({ id_community_access_card: requiredId, card_name: text, price: text }),
  ({ id_community_access_card, card_name, price }) => ({
    id: String(id_community_access_card),
    title: price ? `${card_name} (AED ${price})` : card_name,
    price: read(amount, price),
  }),
)
type CardType = Read<typeof CardType>

/** The server may list a type twice: the first one holds. */
export const PriceList = record({
  access_card: mapped(rows(CardType), (all) =>
    all.filter((type) => all.find(({ id }) => id === type.id) === type),
  ),
  vat_percent: amount,
})

/**
 * Two ids are kept apart here: `id` is the issued card and goes out in `select_card`, while `type`
 * only serves to match the card against the ticked types.
 */
const OldCard = mapped(
  record({ id_allocated: requiredId, id_access_card: text, card_name: text, card_number: text }),
  (card) => ({
    id: card.id_allocated,
    type: card.id_access_card,
    title: `${card.card_name}(${card.card_number})`,
  }),
)
const OldCards = within('allocatedCard', rows(OldCard))

/**
 * `namesOldCards` decides whether issued cards are offered for selection; the last reason lacks
 * it, so that row stays away. `value` is text for the radio row and is sent as a number, '64'
 * becoming 64.
 */
const reasons = [
  { value: '64', title: 'Damage', namesOldCards: true },
  { value: '55', title: 'Lost', namesOldCards: true },
  { value: '65', title: 'Replacement Card Only' },
]

/** For one card of each type, before tax. */
export const totalOf = (types: CardType[]) =>
  roundAmount(types.reduce((sum, { price = 0 }) => sum + price, 0))

/**
 * `types` and `oldCards` hold whole records that were already looked up from the ticks, whereas
 * `reason` and `number` are still the text of the form.
 */
interface Order {
  types: CardType[]
  reason: string
  oldCards: Read<typeof OldCard>[]
  number: string
  remarks: string
}

/**
 * Turns form text into numbers and records into lists of ids: reason '55' and number '2' go out as
 * 55 and 2, and two ticked types become two entries in `access_card_type`.
 */
export function accessCardBody(order: Order, unit: UnitRecord, user: UserRecord) {
  const { id_community, id_precinct, id_unit } = numbersOf(unit)
  return {
    req_type: 'req_access_card',
    id_unit,
    id_community,
    id_user: Number(user.id_user),
    id_precinct,
    id_main_category: Number(order.reason),
    number_of_card: Number(order.number),
    comment: order.remarks,
    access_card_type: order.types.map(({ id }) => id),
    select_card: order.oldCards.map(({ id }) => id),
  }
}

const noCards = <Note>No access cards can be ordered for this unit.</Note>

/** Orders cards for the doors and the car park, and pays for those that cost something. */
export default function AccessPassRequest() {
  const user = useAppState((state) => state.user.data)
  const units = useUnitChoice()
  const form = useForm({
    unit: units.start,
    types: noTicks,
    reason: {},
    oldCards: noTicks,
    number: {},
    remarks: {},
  })
  const { values } = form
  const unit = units.find(values.unit)
  // `unit` is undefined until one is picked, so both loads get null instead of an input built from
  // it. A change of community or precinct gives this load a new input.
  const prices = useLoad(
    accessPassPriceAction,
    unit ? { id_community: unit.id_community, id_precinct: unit.id_precinct } : null,
    PriceList,
  )
  const issued = useLoad(getOldAccessActions, unit ? { unit: unit.id_property } : null, OldCards)

  // Before the price list arrives there are no options to match, so no type counts as ticked,
  // whatever the form still holds, and the total starts and stays at 0.
  const types = ticked(prices.data?.access_card ?? [], values.types)
  // A type without a readable price adds 0, so types priced 100, 50 and nothing come to 150. The
  // number of cards is not part of this sum. Anything above 0 switches the form to the paying
  // variant.
  const total = totalOf(types)
  const namesOldCards = reasons.find(({ value }) => value === values.reason)?.namesOldCards
  // A card stays only if the reason asks for old cards and its type is ticked. The body looks its
  // ticks up in this same list, so a card ticked earlier is not sent once a changed reason has
  // taken it off the list.
  const oldCards = (issued.data ?? []).filter(
    (card) => namesOldCards && types.some(({ id }) => sameId(id, card.type)),
  )

  return (
    <RequestForm
      title=" Access Pass Request"
      form={form}
      fields={{
        unit: { ...units.row, also: (id) => (id === values.unit ? {} : { types: [], oldCards: [] }) },
        types: {
          ...mustGive,
          // An empty price list and a refused load end in the same note, so the user sees one
          // message for both.
          show: (given) => (
            <Loaded load={prices} waiting={<Loader height={120} />} refused={noCards}>
              {({ access_card }) =>
                access_card.length ? (
                  <TickList {...given} label="Access Type" asterisk options={access_card} />
                ) : (
                  noCards
                )
              }
            </Loaded>
          ),
        },
        reason: {
          kind: 'radio',
          label: 'Reason for Request',
          options: reasons,
          ...mustGive,
          below: namesOldCards && issued.lost && !issued.loading && <TryAgain onPress={issued.reload} />,
        },
        oldCards: oldCards.length > 0 && {
          show: (given) => <TickList {...given} label="Select Lost/Damaged card" options={oldCards} />,
        },
        number: {
          kind: 'text',
          label: 'Number of cards each',
          keyboardType: 'numeric',
          returnKeyType: 'done',
          maxLength: 1,
          rules: { isRequired: true, accessPass: true },
          // Puts the earlier number back when the typed text is 10 or more or is no number: '12'
          // fails the comparison, and so does 'a', because NaN is never below 10. Empty text
          // counts as 0 and passes, which lets the field be cleared.
          also: (typed) => (Number(typed) < 10 ? {} : { number: values.number }),
        },
        remarks: {
          kind: 'text',
          label: 'Remarks / more Information (Max. 2000 characters)',
          multiline: true,
        },
      }}
      button={total > 0 ? 'Submit & Pay' : 'Submit'}
      send={myServiceRequestAction}
      body={() =>
        accessCardBody({ ...values, types, oldCards: ticked(oldCards, values.oldCards) }, unit!, user)
      }
      terms={accessCardTerms}
      accepted="Access pass request successful."
      {...(total > 0 && {
        ...mustBePaid,
        // Needs the server's answer, since the transaction id is read from it. Both amounts are
        // for one card of each type: with a total of 150 and 2 cards, 150 is passed along with
        // `no_of_cards` 2.
        payment: (answer) => ({
          title: 'Accesspass',
          unit,
          // By card the server's own transaction says what is charged; a wallet has to count cards and tax itself.
          paymentBookings: { id_user: user.id_user, transaction_id: transactionOf(answer), amount: total },
          choice: {
            amount: total,
            source: 'accessPass',
            no_of_cards: Number(values.number),
            isCalculateVat: 'Y',
            vat_percent: prices.data?.vat_percent,
          },
        }),
        leavesAfter: 2000,
      })}
    />
  )
}
