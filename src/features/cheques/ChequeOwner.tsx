/*
 * Lists the cheques held for the owner of one unit, lets the owner request them and tracks their
 * shipments. The chosen unit drives the load, and the load fills both the cards and the shipments
 * under them. A request goes in two steps: the server first says whether fees are owed, and then
 * either the fees dialog or the request form opens. When the form is done, the offer is cleared
 * and the list is loaded again, so that the new statuses show.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { dateMmYear } from '@/core/dates'
import { sameId } from '@/core/records'
import { amount, readAnswer, record, rows } from '@/core/shapes'
import { useAppDispatch, useAppState } from '@/core/store'
import { getAppFont, theme } from '@/core/theme'
import { Heading } from '@/flows/details/DetailSheet'
import { ownerChequeRequestFormActions, ownerChequesActions } from '@/server/actions/finance'
import { selectUnits } from '@/server/session/choose'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { LinkButton } from '@/ui/buttons/LinkButton'
import { Card } from '@/ui/cards/Card'
import { CustomText } from '@/ui/CustomText'
import { GeneralModal } from '@/ui/dialogs/GeneralModal'
import { CheckBox } from '@/ui/forms/CheckBox'
import { PickerField } from '@/ui/forms/PickerField'
import { useLoad } from '@/ui/hooks/useLoad'
import { useReturn } from '@/ui/hooks/useReturn'
import { useKeptSelection } from '@/ui/hooks/useSelection'
import { useSubmit } from '@/ui/hooks/useSubmit'
import { go } from '@/ui/navigation/go'
import { TopBar } from '@/ui/TopBar'
import { OwnerOffer } from './bodies'
import { ChequeCard } from './ChequeCard'
import { ChequeCards } from './ChequeCards'
import { ChequeRequestModal } from './ChequeRequestModal'
import { Cheque, ownerStatusOf } from './cheques'
import { TitleRow } from './TitleRow'
import { destinationOf, shipmentFields, TrackShipping, type Shipment } from './TrackShipping'

/**
 * One reply feeds the whole screen: the cards, the shipments and the state of the request button.
 */
const Held = record({
  cheques: rows(Cheque),
  shiping_details: rows(record(shipmentFields)),
  enable_cheque_req: amount,
})

/**
 * The two values of pay_balance that the screen can act on: 0 opens the request form, 1 the fees
 * dialog.
 */
const [mayAsk, owesFees] = [0, 1]

/** The cheques that are held for the owner of a unit, and their way to the owner. */
export default function ChequeOwner() {
  const dispatch = useAppDispatch()
  const { id_user } = useAppState(({ user }) => user.data)
  // The bills narrow the app's selection; the units to choose from here stay.
  const { units } = useKeptSelection()
  // Undefined when no unit is selected. The load then gets null, and the request button stays
  // disabled.
  const [unit, setUnit] = useState(units[0])
  const load = useLoad(ownerChequesActions, unit ? { id_user, id_property: unit.id_property } : null, Held)
  // Coming back, for instance from the bills, loads again, as a payment may have changed what the
  // server allows.
  useReturn(load.reload)
  // The lists default to empty until there is data. enable_cheque_req gets no default, because
  // only an exact 0 disables the button.
  const { cheques = [], shiping_details: shipments = [], enable_cheque_req } = load.data ?? {}

  // Outlives the closing of the form, which stays mounted but hidden; only finish clears it.
  const [offer, setOffer] = useState<OwnerOffer>()
  // One state for both dialogs, so they can never be open together.
  const [open, setOpen] = useState<'request' | 'fees' | null>(null)
  const [trackingId, setTrackingId] = useState<string>()
  const close = () => setOpen(null)

  // Acceptance hangs on pay_balance alone. An unreadable answer gives undefined, which is neither
  // 0 nor 1, and so counts as a failure.
  const ask = useSubmit(ownerChequeRequestFormActions, {
    accepts: (reply) =>
      [mayAsk, owesFees].some((known) => known === readAnswer(OwnerOffer, reply)?.pay_balance),
    failure: { message: 'Cheque Request Failed' },
  })
  // Asks for all the listed cheques at once, without regard to the boxes, which cannot be ticked.
  // Ids 1 and 2 are sent as '1,2'.
  const requestCheques = async () => {
    const { ok, reply } = await ask.send({ id_user, cheque: cheques.map(({ id }) => id).join() })
    // Nothing opens after a failure, and an earlier offer stays as it was.
    if (!ok) return
    const answer = readAnswer(OwnerOffer, reply)
    setOffer(answer)
    // accepts has let only 0 and 1 through, so whatever is not owed fees may go on to the form.
    setOpen(answer?.pay_balance === owesFees ? 'fees' : 'request')
  }
  const payFees = () => {
    close()
    // Has to come before the move, so that the bills open for this unit alone and not for the
    // whole selection.
    if (unit) dispatch(selectUnits([unit]))
    go('Bills')
  }
  // Clearing the offer unmounts the form, so the next request starts with a fresh one.
  const finish = () => {
    close()
    setOffer(undefined)
    load.reload()
  }

  return (
    <View style={styles.screen}>
      <TopBar
        title="Cheque Owner"
        below={
          <>
            <PickerField
              label="Unit Number"
              options={units.map(({ id_property, unit_name }) => ({ value: id_property, title: unit_name }))}
              value={unit?.id_property}
              onChangeText={(id) => setUnit(units.find(({ id_property }) => sameId(id_property, id)))}
              style={styles.picker}
            />
            <TitleRow>
              <KeldButton
                title="Request Cheques"
                active
                disabled={!unit || load.loading || load.lost || enable_cheque_req === 0}
                onPress={requestCheques}
                parentStyle={styles.button}
                parentText={styles.buttonText}
              />
            </TitleRow>
          </>
        }
      />
      <ChequeCards
        load={load}
        card={(cheque) => <OwnerChequeCard cheque={cheque} />}
        ListFooterComponent={
          <View style={styles.shipments}>
            {shipments.length > 0 && <Heading>Shipping Details</Heading>}
            {shipments.map((shipment, i) => (
              <ShipmentCard key={i} shipment={shipment} onTrack={setTrackingId} />
            ))}
          </View>
        }
      />
      <GeneralModal
        isVisible={open === 'fees'}
        closeModal={close}
        headerText="Cheque Request"
        detailText="You have pending property mangement fees. Please pay first."
        buttonText="View & Pay"
        navigateTo={payFees}
      />
      {offer && unit && (
        <ChequeRequestModal
          key={unit.id_property}
          asker={{ id_user, unit }}
          offer={offer}
          open={open === 'request'}
          onClose={close}
          onDone={finish}
        />
      )}
      {trackingId && <TrackShipping trackingId={trackingId} onClose={() => setTrackingId(undefined)} />}
    </View>
  )
}

/** The box only shows which cheques a request is for. */
const OwnerChequeCard = ({ cheque }: { cheque: Cheque }) => (
  <ChequeCard
    cheque={cheque}
    status={ownerStatusOf(cheque)}
    box={
      <CheckBox
        size={22}
        label={`Cheque ${cheque.cheque_number}`}
        active={cheque.is_requested === 'N'}
        disabled
        onChange={() => undefined}
      />
    }
  />
)

/**
 * The link to track only appears where there is a tracking id; a shipment without one still shows
 * its reference, destination and date.
 */
const ShipmentCard = ({ shipment, onTrack }: { shipment: Shipment; onTrack: (id: string) => void }) => (
  <Card viewStyle={styles.shipment}>
    <View style={styles.words}>
      <CustomText look="body" style={getAppFont('Bold')}>
        {shipment.shipper_ref}
      </CustomText>
      <CustomText look="body">{destinationOf(shipment)}</CustomText>
      <CustomText look="subTitle">{dateMmYear(shipment.created_on)}</CustomText>
    </View>
    {shipment.tracking_id ? (
      <LinkButton onPress={() => onTrack(shipment.tracking_id)} style={styles.track}>
        Track
      </LinkButton>
    ) : null}
  </Card>
)

/**
 * The words take up the free width of a shipment, which pushes the link to the far edge.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.lightGray1 },
  picker: { marginHorizontal: 16, marginTop: 4, marginBottom: 8 },
  button: { minHeight: 38, paddingVertical: 4, paddingHorizontal: 16, borderRadius: 19 },
  buttonText: { fontSize: 13 },
  shipments: { gap: 12 },
  shipment: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  words: { flex: 1, gap: 4 },
  track: { color: theme.colors.primary, textDecorationLine: 'underline', ...getAppFont('SemiBold') },
})
