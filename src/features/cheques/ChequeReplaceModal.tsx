/*
 * Collects a new bank and a scanned copy for each chosen cheque, and optionally a courier for the
 * papers, then sends it all as one request. The offer is loaded first: it brings the banks, the
 * cities, the unit's address and the service charge, and the courier's price is asked for only
 * once it is there. What is entered sits in one form, whose field table serves both to draw the
 * fields and to decide whether the request is complete. The shape of the props declared here is
 * shared with the other request sheets.
 */
import { mapped, names, ofReply, record, requiredId, rows, text, type Id } from '@/core/shapes'
import { pickupFields } from '@/flows/courier/pickup'
import { noShipping, shippingField } from '@/flows/courier/shipping'
import { useRecheck } from '@/flows/details/useRecheck'
import { getAramexDetails, replaceCheck, submitReplaceCheck } from '@/server/actions/finance'
import { indexed } from '@/server/request'
import { requiredText } from '@/ui/forms/commonRows'
import { FileField } from '@/ui/forms/FileField'
import { FormFields, isComplete, type FieldTable } from '@/ui/forms/FormFields'
import { PickerField } from '@/ui/forms/PickerField'
import { useForm } from '@/ui/hooks/useForm'
import { useLoad } from '@/ui/hooks/useLoad'
import { Loaded } from '@/ui/Loaded'
import { TryAgain } from '@/ui/TryAgain'
import { replacementBody, type Asker, type NewCheque, type Replacement } from './bodies'
import type { Cheque } from './cheques'
import { Bill, ChequeSheet, ChosenCheque } from './ChequeSheet'
import { quoted } from './quoted'
import { areChangeable } from './rechecks'
import { useChequeRequest } from './useChequeRequest'

/** What the list hands to the sheet of a request. */
export interface RequestSheetProps {
  asker: Asker
  /** In the order of the list. */
  cheques: readonly Cheque[]
  /** In the order in which they were ticked. */
  ids: readonly Id[]
  open: boolean
  onClose: () => void
  onDone: () => void
}

/**
 * The id is required while the name is plain text. Offer turns each bank into a picker option,
 * with the id as a string.
 */
const Bank = record({ id: requiredId, bank_name: text })
const Offer = record({
  banks: rows(mapped(Bank, ({ id, bank_name }) => ({ value: String(id), title: bank_name }))),
  city_list: names,
  unit_address: text,
  admin_fee: text,
})
/**
 * A reply without a price counts as no charge at all, so a total that comes without one isn't
 * shown either.
 */
const CourierCharge = ofReply(
  mapped(record({ price: text, total: text }), (charge) => (charge.price ? charge : undefined)),
)

const ways = [
  { value: 1, title: 'Ship back old cheques' },
  { value: 2, title: 'Discard old cheques' },
]

/** Asks for cheques to be exchanged for new ones. Hidden, it keeps what was entered. */
export function ChequeReplaceModal({ asker, cheques, ids, onDone, ...sheet }: RequestSheetProps) {
  const chosen = { id_user: asker.id_user, ...indexed('cheque', ids) }
  // With no ids there is nothing to ask, and null stands in for the body. The sheet shows its
  // empty message in that case.
  const offer = useLoad(
    replaceCheck,
    ids.length ? { ...chosen, id_property: asker.unit.id_property } : null,
    Offer,
  )
  // The defaults keep the fields and the courier body well formed before the offer has arrived.
  const { banks = [], city_list: cities = [], unit_address = '', admin_fee } = offer.data ?? {}
  const firstCity = cities[0]?.value ?? ''

  // New cheques are keyed by cheque id and start empty. The way starts at 2, discarding the old
  // cheques, and the choice is drawn only when shipping is on.
  const form = useForm({
    newCheques: { value: {} as Replacement['newCheques'] },
    way: { value: 2 },
    ...noShipping,
  })
  const { values } = form
  const { withShipping, way } = values
  // Held back until the offer is there, because the city falls back to the first one offered. A
  // change of city or way changes the body, and with it the charge that is asked for.
  const courier = useLoad(
    getAramexDetails,
    offer.data ? { ...chosen, cityId: values.pickupCity || firstCity, way } : null,
    CourierCharge,
  )
  const recheck = useRecheck(areChangeable(asker, ids))
  const request = useChequeRequest({
    send: submitReplaceCheck,
    title: 'CheckReplace',
    field: 'payment_trans_id',
    accepted: () => ({ message: 'Cheque Replacement Success' }),
    failed: 'Cheque Replacement Failed',
    about: ids,
    onResume: recheck.askAgain,
    onDone,
  })

  const fields: FieldTable<typeof values> = {
    newCheques: {
      // One check covers all the cheques: a single missing bank or copy makes the whole field
      // incomplete. With two cheques, one filled in and one with a bank but no copy, it gives
      // requiredText; with both filled in it gives false.
      check: (all) => cheques.some(({ id }) => !all[id]?.bank || !all[id].copy) && requiredText,
      show: ({ value: all }) =>
        cheques.map((cheque, i) => {
          // A cheque that nothing was entered for has no key yet, so both values start undefined.
          const { bank, copy } = all[cheque.id] ?? {}
          // What a row lacks is said once the form was handed in, not with its first entry.
          const { touched } = form.field('newCheques')
          // The news is laid over the row's own bank and copy, and the row over the other rows.
          // Choosing a bank for a row that already has a copy therefore keeps the copy, and the
          // other cheques stay as they were.
          const take = (news: NewCheque) =>
            form.fill({ newCheques: { ...all, [cheque.id]: { bank, copy, ...news } } })
          return (
            <ChosenCheque key={cheque.id} cheque={cheque} index={i}>
              <PickerField
                label="Bank Name for New Cheque"
                asterisk
                liveSearch
                options={banks}
                value={bank}
                onChangeText={(bank) => take({ bank })}
                valid={Boolean(bank)}
                touched={touched}
                errorText={requiredText}
              />
              <FileField
                label="Cheque Scanned Copy"
                asterisk
                buttonTitle="Choose File"
                value={copy}
                onChangeText={(copy) => take({ copy })}
                valid={Boolean(copy)}
                touched={touched}
              />
            </ChosenCheque>
          )
        }),
    },
    withShipping: shippingField(values, { pickupAddress: unit_address, pickupCity: firstCity }),
    way: withShipping && { kind: 'radio', options: ways },
    ...(withShipping && pickupFields({ dateLabel: 'Preferred Date', days: [2, 6], cities })),
  }
  // An incomplete form is never sent. The press marks every field as touched instead, which brings
  // out what is missing.
  const submit = () =>
    isComplete(fields, values) ? request(replacementBody(asker, cheques, values, cities)) : form.touchAll()
  // These two rows reach the bill only with shipping on; the service charge is listed either way.
  const shipping = [
    ['Shipping charge :', quoted(courier.data?.price, courier.loading)],
    ['Total :', quoted(courier.data?.total, courier.loading)],
  ] as const

  return (
    <ChequeSheet {...sheet} title="Cheque Replace" isEmpty={!cheques.length}>
      <Loaded load={offer}>
        {() => (
          <>
            <FormFields form={form} fields={fields} />
            {withShipping && courier.failed && !courier.loading && <TryAgain onPress={courier.reload} />}
            <Bill
              isReady={isComplete(fields, values)}
              charges={[['Service charge :', quoted(admin_fee)], ...(withShipping ? shipping : [])]}
              action="Submit & Pay"
              recheck={recheck}
              onSubmit={submit}
            />
          </>
        )}
      </Loaded>
    </ChequeSheet>
  )
}
