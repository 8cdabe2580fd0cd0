/*
 * Draws the move-out form for one unit and sends it. What is chosen in the form goes to useChecks,
 * whose answers come back as the window of days, the lift slots, the debt and the overstay.
 * sectionsOf turns the window into the sections that show, and dateAndTime turns the slots into
 * the rows for furniture and handover. An earlier choice clears the later ones that hang on it:
 * unit, then furniture day, then handover day. After sending, sequelOf reads the answer and leads
 * to a payment, to the rental screen or to neither.
 */
import { useState } from 'react'
import { dayjs, getTodaysDate, yearDayMonth } from '@/core/dates'
import type { ServerReply } from '@/core/records'
import { settings } from '@/core/settings'
import { useAppDispatch, useAppState } from '@/core/store'
import { placeOf, useHomes } from '@/flows/place/place'
import { useUnitChoice } from '@/flows/place/useUnitChoice'
import { moveOutOf } from '@/flows/request/moveOutOf'
import { RequestForm } from '@/flows/request/RequestForm'
import { myServiceRequestAction } from '@/server/actions/services'
import { isFailure } from '@/server/request'
import { selectUnits } from '@/server/session/choose'
import { isRefusal, objectionOf } from '@/server/words'
import { GeneralModal } from '@/ui/dialogs/GeneralModal'
import { mustGive } from '@/ui/forms/commonRows'
import { useForm } from '@/ui/hooks/useForm'
import { Loader } from '@/ui/Loader'
import { go } from '@/ui/navigation/go'
import { Note } from '@/ui/Note'
import { TryAgain } from '@/ui/TryAgain'
import { aName, isRequired, someWords } from '../fields'
import { managedMoveOutTerms, moveOutTerms } from '../terms'
import { dateAndTime } from './dateAndTime'
import { blank, choicesAfter, moveOutBody, sectionsOf, sequelOf } from './rules'
import { useChecks } from './useChecks'

/** Shows once, when it comes. */
function Message({ text }: { text: string }) {
  // The state lives as long as the message is mounted: a new text does not reopen a closed one,
  // but it shows afresh when its condition has been false and turns true again.
  const [isVisible, setIsVisible] = useState(true)
  const close = () => setIsVisible(false)
  return (
    <GeneralModal
      isVisible={isVisible}
      headerText="Message!"
      detailText={text}
      buttonText="Ok"
      navigateTo={close}
      closeModal={close}
    />
  )
}

/**
 * A reply that isRefusal accepts and isFailure does not is told as a duplicate request. For any
 * other reply objectionOf supplies the words.
 */
const refused = (reply: ServerReply) => ({
  message:
    isRefusal(reply) && !isFailure(reply)
      ? 'You have already submitted a ‘Move-out request for this unit’'
      : objectionOf(reply),
})

const noHandover = { date: '', time: '' }
/**
 * Holds all four day and time fields, so one fill empties furniture and handover together.
 */
const noDays = { furnitureDate: '', furnitureTime: '', ...noHandover }

/** Tells the community when the furniture leaves and the keys come back. */
export default function MoveOut() {
  const dispatch = useAppDispatch()
  const user = useAppState((state) => state.user.data)
  const units = useUnitChoice()
  const form = useForm({
    ...blank,
    unit: units.start,
    // Only a place in the table: what the day costs is told, not entered.
    overstay: {},
    name: { value: user.first_name ?? '' },
    contact: { value: user.phone ?? '' },
  })
  const { values } = form
  // Undefined while no unit matches. useChecks then hands null to the loads that need a unit, and
  // the calendar stays disabled.
  const unit = units.find(values.unit)
  const { window, owes, overstay, askAbout, ...checks } = useChecks(user, unit, values)
  const place = placeOf(useHomes(), unit)
  // Until the window is known, isManaged and reasons are both off, so neither the reasons nor the
  // NOC are asked for.
  const sections = sectionsOf(user, place, window)
  // Before a handover day is chosen there is no overstay data. The empty object and the fee of 0
  // then keep the fee message away.
  const { additional_fee = 0, confirm_msg, msg } = overstay.data ?? {}
  // The handover slots need no mention here: isReady also asks for handover.time, which
  // dateAndTime gives only when slots.data is there.
  const isAsking = overstay.loading || checks.furnitureSlots.loading
  // Dropping the missing parts avoids a stray line break when only a title or only a note came.
  // With neither, the result is an empty string, which the overstay row tests for.
  const overstayNote = [msg?.title_msg, msg?.note_msg].filter(Boolean).join('\n')

  // Both day rows share these limits. A window of 9 days lets 10 June reach 19 June, while a
  // missing or negative number counts as 0 and leaves today alone.
  const calendar = {
    disabled: !unit || checks.isOpening,
    minDate: getTodaysDate(),
    maxDate: yearDayMonth(dayjs().add(Math.max(window?.days ?? 0, 0), 'day')),
    disabledWeekends: checks.closedWeekdays,
  }
  // Neither required nor offered is passed, so furniture may be left out and every slot of its day
  // is listed.
  const furniture = dateAndTime({
    ...calendar,
    label: 'Furniture Move Out Date',
    liftLabel: 'Time Slot for Furniture Booking',
    slots: checks.furnitureSlots,
  })
  // The furniture time is a parameter so that a time just being chosen can be tried before it is
  // in the form's values.
  const handoverChoices = (furnitureTime: string) =>
    choicesAfter(checks.slots.data ?? [], { ...values, furnitureTime })
  // The handover cannot come before the furniture day. Without one, the empty string falls through
  // to today.
  const handover = dateAndTime({
    ...calendar,
    label: 'Move out date/Key handover date',
    liftLabel: 'Time Slot for Lift Booking',
    required: true,
    minDate: values.furnitureDate || calendar.minDate,
    slots: checks.slots,
    offered: handoverChoices(values.furnitureTime),
  })
  // Preferred times do not depend on the furniture, so without a lift the handover time stays.
  // With one it must still be in the shortened list: on the same day, a handover at 10:00 is lost
  // when the furniture moves to the 14:00 turn.
  const staysOffered = (furnitureTime: string) =>
    !handover.byLift || handoverChoices(furnitureTime).some(({ value }) => value === values.time)
  // Days that were chosen without the answers may not go with them.
  const askAgain = () => {
    // The days go before the lost checks are loaded again, because a fresh window or list of
    // closed weekdays may rule them out. Unit, reasons and files stay as they are.
    form.fill(noDays)
    checks.askAgain?.()
  }

  return (
    <>
      <RequestForm<typeof values>
        title=" Move-out Request"
        form={form}
        fields={{
          unit: {
            ...units.row,
            label: 'Unit',
            // Slots and limits belong to a unit, so another unit empties all four day fields.
            // Picking the same one again keeps them, and askAbout.unit still asks anew.
            also: (id) => (id === values.unit ? {} : noDays),
            onChoice: askAbout.unit,
          },
          name: { kind: 'text', label: 'Resident Name', asterisk: true, editable: false },
          contact: {
            kind: 'text',
            label: 'Resident Contact Number',
            editable: false,
            below: checks.isOpening ? (
              <Loader height={66} />
            ) : (
              checks.askAgain && <TryAgain onPress={askAgain} />
            ),
          },
          reason: sections.reasons && {
            kind: 'text',
            label: 'Reason for Leaving',
            editable: !owes,
            ...(sections.reasonsRequired && { rules: aName }),
          },
          destination: sections.reasons && {
            kind: 'text',
            label: 'Location you’re moving to',
            editable: !owes,
            ...(sections.reasonsRequired && {
              rules: someWords,
              // Lets through the characters from space to tilde only: “Dubai” passes, while an
              // accented letter, a curly quote or a line break brings up the message.
              check: (typed) => /[^ -~]/.test(typed) && 'Please use English letters and plain punctuation',
            }),
          },
          electricity: sections.clearances && {
            kind: 'file',
            label: 'ADDC Bill',
            detail: '"To Whom it may concern" letter/ADDC latest bill reflecting cleared previous balance',
            link: { title: 'View Sample', address: settings.clearances.sample },
            rules: isRequired,
          },
          cooling: sections.clearances && {
            kind: 'file',
            label: 'District Cooling latest bill reflecting cleared previous balance',
            rules: isRequired,
          },
          gas: sections.clearances && {
            kind: 'file',
            label: 'Gas Provider NOC',
            hint: `This can be requested from Royal Gas by contacting their Customer Service Department on ${settings.clearances.gasMail}`,
            rules: isRequired,
          },
          furnitureDate: {
            ...furniture.date,
            // A later furniture day would raise the earliest handover day above one already
            // chosen, so the handover goes too. The old day is not compared.
            also: () => ({ furnitureTime: '', ...noHandover }),
            onChoice: askAbout.furnitureDate,
          },
          furnitureTime: furniture.time && {
            ...furniture.time,
            // Keeps the handover time if it is still offered after this furniture turn, otherwise
            // empties just that field and leaves the day.
            also: (time) => (staysOffered(time) ? {} : { time: '' }),
          },
          date: { ...handover.date, also: () => ({ time: '' }), onChoice: askAbout.date },
          time: handover.time,
          sharesSlot: handover.byLift && {
            kind: 'tick',
            label: 'Yes, I am willing to share my slot for 30 minutes',
          },
          overstay: {
            // The retry shows only when the answer is lost and no new attempt is running. An empty
            // note draws nothing.
            show: () =>
              overstay.lost && !overstay.loading ? (
                <TryAgain onPress={overstay.reload} />
              ) : (
                overstayNote !== '' && <Note>{overstayNote}</Note>
              ),
          },
          noc: sections.noc && {
            kind: 'file',
            label: 'Upload NOC Document',
            asterisk: false,
            rules: isRequired,
          },
          undertakes: sections.clearances && {
            kind: 'tick',
            label:
              'I undertake to ensure that all utility clearance letters releated to the unit are submitted/provided to the unit owner and the Owner Association upon vacating.',
            ...mustGive,
          },
        }}
        // Nobody agrees to the days while the server is still saying what they cost and need.
        isReady={Boolean(handover.time) && !isAsking}
        // On the first way down the form, the return key finds no fault with what is still to come.
        sendsFrom={values.time ? 'destination' : undefined}
        subject={moveOutOf(place.precinct?.precinct_name, unit?.unit_name)}
        send={myServiceRequestAction}
        body={(entries) =>
          moveOutBody(
            entries,
            { unit: unit!, window, sections, furnitureByLift: furniture.byLift, byLift: handover.byLift },
            user,
          )
        }
        terms={sections.isManaged ? managedMoveOutTerms : moveOutTerms}
        confirmText={msg?.confirm_msg}
        takesOver={(answer) => {
          // A payment answer carries no isRenewal at all, so it counts as no here and its id is
          // left for the payment callback.
          if (!sequelOf(answer).isRenewal) return false
          // The rent renewal is about the app's current unit.
          dispatch(selectUnits([unit!]))
          // Comes after the dispatch, so that the rental screen opens with the unit of this form
          // already selected.
          go('Rental')
          return true
        }}
        payment={(answer) => {
          const { transaction_id } = sequelOf(answer)
          // An answer such as an empty data array has no transaction_id, and so there is nothing
          // to pay.
          if (!transaction_id) return undefined
          return { title: 'moveOut', unit, paymentBookings: { id_user: user.id_user, transaction_id } }
        }}
        paymentFailed="Failed"
        accepted="Saved!!"
        refused={refused}
      >
        {overstay.loading && !checks.slots.loading && <Loader height={66} />}
      </RequestForm>
      {owes && <Message text="There is an outstanding  amount pending.Please clear amount." />}
      {additional_fee > 0 && confirm_msg ? <Message text={confirm_msg} /> : null}
    </>
  )
}
