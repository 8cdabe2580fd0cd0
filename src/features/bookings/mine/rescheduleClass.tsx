/*
 * Moves an enrolment to another class schedule. rescheduleClass first fetches what is on offer;
 * status 1 opens the dialog as a layer, and anything else ends in a message and false. In the
 * dialog the user picks a schedule and submit sends it. An accepted reply closes the layer with
 * true, the answer meant for whoever dispatched the thunk.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { yearDayMonth } from '@/core/dates'
import { read, type Id, type Read } from '@/core/shapes'
import type { Thunk } from '@/core/store'
import { getAppFont } from '@/core/theme'
import { rescheduleDetails, rescheduleSubC } from '@/server/actions/bookings'
import { isGranted, reasonOf, wordsOf } from '@/server/words'
import { CustomText } from '@/ui/CustomText'
import { Dialog } from '@/ui/dialogs/Dialog'
import { DialogButton } from '@/ui/dialogs/DialogButton'
import { showNotice } from '@/ui/dialogs/showNotice'
import { showResult } from '@/ui/dialogs/showResult'
import { RadioGroup } from '@/ui/forms/RadioGroup'
import { covered, showFailure, useSubmit } from '@/ui/hooks/useSubmit'
import { openLayer } from '@/ui/layers/layers'
import { Reschedule } from './bookings'

interface ClassResheduleModalProps {
  id_enroll: Id
  offer: Read<typeof Reschedule>['data']
  onClose: (hasMoved: boolean) => void
}

function ClassResheduleModal({ id_enroll, offer, onClose }: ClassResheduleModalProps) {
  const [picked, setPicked] = useState<number>()
  const move = useSubmit(rescheduleSubC, { accepts: isGranted })
  // Schedules name only a day, and the dates come beside them as pairs. A day without a pair gets
  // an empty date, and an option is disabled when yearDayMonth gives nothing for its date.
  const days = new Map(offer.current_week_days)
  const schedules = offer.schedules.map((schedule) => ({ ...schedule, date: days.get(schedule.day) ?? '' }))
  // picked is a position in schedules, so 0 means the first one; a plain truth test would drop it.
  const schedule = picked === undefined ? undefined : schedules[picked]

  const submit = async () => {
    if (!schedule) return
    const { id_program_schedule: id_schedule, date } = schedule
    const { ok, reply } = await move.send({ id_enroll, id_schedule, class_start_date: yearDayMonth(date) })
    // After a refusal the layer is not closed and the choice is kept, so the user can try again.
    if (!ok) return
    onClose(true)
    await showResult({ title: 'Success', message: wordsOf(reply) })
  }

  // The dialog's own onClose does nothing, so the layer is closed from here only by the Close
  // button or an accepted move.
  return (
    <Dialog onClose={() => undefined} from="top" label="Reshedule class">
      <CustomText look="headH5" role="heading" style={getAppFont('Bold')}>
        Reshedule class
      </CustomText>
      <RadioGroup
        label="Upcomming schedules"
        options={schedules.map(({ date, start_time, end_time }, value) => ({
          value,
          title: `${date} From ${start_time} to ${end_time}`,
          disabled: !yearDayMonth(date),
        }))}
        value={picked}
        onChangeText={setPicked}
        touched
        valid={Boolean(schedule)}
        errorText="Please Select on of these option"
        style={styles.choices}
      />
      <DialogButton title="Reshedule" active disabled={!schedule} onPress={() => void submit()} />
      <DialogButton title="Close" onPress={() => onClose(false)} />
    </Dialog>
  )
}

/** Asks where an enrolment may move to, lets the user choose, and tells whether it moved. */
export const rescheduleClass =
  (id_enroll: Id): Thunk<Promise<boolean>> =>
  async (dispatch) => {
    const { reply } = await covered(dispatch(rescheduleDetails(id_enroll)))
    const { status, data } = read(Reschedule, reply)
    if (status === 1)
      return openLayer<boolean>(
        (close) => <ClassResheduleModal id_enroll={id_enroll} offer={data} onClose={close} />,
        false,
      )
    // Only the number 0 lets the server's reason be shown as a notice; any other status, or a 0
    // without a reason, goes to showFailure.
    const reason = status === 0 && reasonOf(reply)
    await (reason ? showNotice('info', reason) : showFailure(reply))
    return false
  }

const styles = StyleSheet.create({ choices: { alignSelf: 'stretch', marginVertical: 0 } })
