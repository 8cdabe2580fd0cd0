/*
 * Lets a user report a payment made outside the app and sends it with a proof. The chosen mode
 * steers the form: a bank mode shows the account to pay into, while a cheque brings its own fields
 * and, if wanted, a pickup by courier. The field table is built anew from the form's values on
 * each render, and submit checks those values against the same table. Lists, home address and
 * shipping price are loaded separately, so the failure of one leaves the rest usable.
 */
import { StyleSheet, View } from 'react-native'
import { dayjs } from '@/core/dates'
import { Unit } from '@/core/recordShapes'
import { asIs, mapped, names, part, read, readAnswer, record, requiredId, rows, text } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { theme } from '@/core/theme'
import { cityField, listedCity, pickupFields } from '@/flows/courier/pickup'
import { noShipping, shippingField } from '@/flows/courier/shipping'
import type { OtherPaymentParams } from '@/flows/payment/openOtherPaymentMode'
import {
  citiesDropdownAction,
  otherPayAction,
  payTypeAction,
  shippingAddressAction,
  shippingChargesAction,
} from '@/server/actions/finance'
import { isUnheard } from '@/server/words'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { showAlert } from '@/ui/dialogs/showAlert'
import { mustGive } from '@/ui/forms/commonRows'
import { FormFields, isComplete, noFile, type FieldTable } from '@/ui/forms/FormFields'
import { FormScroll } from '@/ui/forms/FormScroll'
import { InputText } from '@/ui/forms/InputText'
import { useForm } from '@/ui/hooks/useForm'
import { useLoad } from '@/ui/hooks/useLoad'
import { useKeptSelection } from '@/ui/hooks/useSelection'
import { useSubmit } from '@/ui/hooks/useSubmit'
import { Loaded } from '@/ui/Loaded'
import { useClose } from '@/ui/navigation/useClose'
import { useParams } from '@/ui/navigation/useParams'
import { TopBar } from '@/ui/TopBar'
import { TryAgain } from '@/ui/TryAgain'
import { BankAccount } from './BankAccount'
import { chequeMode, isBankMode, otherPaymentBody } from './otherPayment'

/**
 * Ids become strings here, and such a string is what values.mode holds and what is compared with
 * chequeMode.
 */
const Modes = rows(
  mapped(record({ id_service: requiredId, service_name: text }), ({ id_service, service_name }) => ({
    value: String(id_service),
    title: service_name,
  })),
)
const Address = record({ address: text, city: text, city_id: text })
const Charge = record({ shipping_charge: text })
const Result = part({ status: asIs, msg: text })

/**
 * The const assertion keeps kind as the literal 'text', which would otherwise widen to string.
 */
const chequeField = (label: string) =>
  ({ kind: 'text', label, rules: { isRequired: true, minLengthLetter: 3 } }) as const
const ofCheque = ['accountno', 'bankname', 'chequeno', 'withShipping', 'pickupDate'] as const

/** The couriers keep the Emirates' time, which is four hours ahead of UTC all year. */
const courierToday = () => dayjs.utc().add(4, 'hour').format('YYYY-MM-DD')

/** Tells the office of a payment by transfer, deposit or cheque, with its proof. */
export default function OtherPaymentMode() {
  const close = useClose()
  const user = useAppState((state) => state.user.data)
  const { title = ' Other Payment Mode', ...params } = useParams<OtherPaymentParams>()
  const current = useKeptSelection().unit
  // A unit handed over by the opening page goes before the selected one. The parameter is read as
  // a list, of which only the first counts.
  const unit = read(rows(Unit), params.id_unit)[0] ?? current

  const modes = useLoad(payTypeAction, {}, Modes)
  const cityList = useLoad(citiesDropdownAction, {}, names)
  // Only the data is taken, so a failed address load shows no message and the form goes on without
  // the home's suggestion.
  const home = useLoad(shippingAddressAction, unit ? { id_unit: unit.id_property } : null, Address).data
  // The status inside the answer decides, not merely that a reply came. The success message is the
  // server's own text.
  const { send } = useSubmit(otherPayAction, {
    accepts: (reply) => readAnswer(Result, reply).status === 'success',
    success: (reply) => ({ title: 'Success', message: readAnswer(Result, reply).msg }),
    failure: { message: 'Request failed!!' },
  })

  const form = useForm({
    mode: {},
    accountno: {},
    bankname: {},
    chequeno: {},
    proof: noFile,
    remark: {},
    ...noShipping,
    agreed: { value: false },
  })
  const { values } = form
  /** With another mode, what belongs to a cheque begins anew: empty, and without a message. */
  const change: typeof form.change = (news) => {
    // Picking the same mode again clears nothing. The clearing comes before the change, so that it
    // cannot wipe a value that arrives in the same news.
    if (news.mode && news.mode !== values.mode) ofCheque.forEach(form.clear)
    form.change(news)
  }
  const isCheque = values.mode === chequeMode
  const ships = isCheque && values.withShipping

  // The home's own city can always be chosen, whatever became of the list.
  const listed = cityList.data ?? []
  // If the list failed, this leaves the home's city as the single choice. If the list already
  // holds its id, the list is used as it is, so the city does not appear twice.
  const cities =
    home?.city_id && !listedCity(listed, home.city_id)
      ? [...listed, { value: home.city_id, title: home.city }]
      : listed
  // Found by id in the completed list; its title goes into the report and its value into the price
  // request.
  const city = listedCity(cities, values.pickupCity)
  // The courier's date can be ahead of the UTC one: at 21:00 UTC on 31 May it is already 1 June
  // there.
  const pickup = pickupFields({
    dateLabel: 'Pickup Date (Subject to availability)',
    addressLabel: 'Address',
    days: [0],
    today: courierToday(),
    cities,
  })

  // The table both draws the form and tells submit whether it is complete, so a condition for a
  // field belongs here. For a transfer the cheque entries are false, and the pickup entries need
  // the shipping choice as well.
  const fields: FieldTable<typeof values> = {
    mode: {
      kind: 'choice',
      label: 'Select Payment Mode',
      ...mustGive,
      options: modes.data,
      loading: modes.loading,
      below: (
        <>
          {modes.failed && !modes.loading && <TryAgain onPress={modes.reload} />}
          {isBankMode(values.mode) && <BankAccount unit={unit} handed={params.bankDetails} />}
        </>
      ),
    },
    accountno: isCheque && chequeField('Account No'),
    bankname: isCheque && chequeField('Bank Name'),
    chequeno: isCheque && chequeField('Cheque No'),
    proof: { kind: 'file', label: 'Upload Payment Proof', ...mustGive },
    remark: { kind: 'text', label: 'Remarks (More Information)', multiline: true },
    withShipping:
      isCheque &&
      shippingField(values, { pickupAddress: home?.address ?? '', pickupCity: home?.city_id ?? '' }),
    pickupDate: ships && pickup.pickupDate,
    // This courier is priced by the city alone, so it is asked for even while there are none to choose from.
    pickupCity: ships && {
      ...cityField(cities),
      loading: cityList.loading && !cities.length,
      below: cityList.failed && !cityList.loading && <TryAgain onPress={cityList.reload} />,
    },
    pickupAddress: ships && {
      ...pickup.pickupAddress,
      above: city && <ShippingCharge city_id={city.value} />,
    },
    agreed: { kind: 'tick', label: 'I understand and agree with the Terms and Conditions mentioned herein.' },
  }

  const submit = async () => {
    // An incomplete form is not sent; its fields are marked as touched instead.
    if (!isComplete(fields, values)) return form.touchAll()
    // This comes after the check for completeness, because a filled form can still lack a unit or
    // hold a mode that is neither cheque nor bank.
    if (!unit || !(isCheque || isBankMode(values.mode)))
      return showAlert({ title: 'This payment cannot be sent from the app' })
    const { ok, reply } = await send(otherPaymentBody(values, city?.title, unit, user))
    // An answer that was never heard still counts as sent, because the office may have the report.
    // Only a confirmed success closes the page, so after a lost or refused one the entries are
    // still there.
    if (ok || isUnheard(reply)) params.onSent?.()
    if (ok) close()
  }

  // The wrapped change replaces the form's own in the spread below; passing the form alone would
  // skip the clearing on a new mode.
  return (
    <View style={styles.screen}>
      <TopBar title={title} />
      <FormScroll>
        <FormFields form={{ ...form, change }} fields={fields} />
        <KeldButton
          title="Submit"
          active
          disabled={!values.agreed}
          onPress={submit}
          parentStyle={styles.submit}
        />
      </FormScroll>
    </View>
  )
}

function ShippingCharge({ city_id }: { city_id: string }) {
  // The city is part of the request body, so the price belongs to the city chosen at the moment.
  // It is only displayed and does not go into the report from here.
  const load = useLoad(shippingChargesAction, { city_id }, Charge)
  // Shared by the waiting and the loaded state, so the same read-only box stays in place while its
  // text changes.
  const field = (value: string) => <InputText label="Shipping Charge" value={value} editable={false} />
  return (
    <Loaded load={load} waiting={field('…')}>
      {({ shipping_charge }) => field(shipping_charge)}
    </Loaded>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white },
  submit: { marginTop: 12 },
})
