/*
 * Collects the date, the reason and the destination of a move out of one unit and sends them to
 * the server. `useForm` holds the values and says whether they are valid, the calendar sheet
 * writes the date into it, and `submit` sends what is there. How much is required depends on the
 * community of the unit. After an accepted answer the parent is told through `done` and the
 * server's words are shown.
 */
import { useRef, useState, type ComponentRef } from 'react'
import { ScrollView, type TextInput } from 'react-native'
import { getTodaysDate } from '@/core/dates'
import type { UnitRecord } from '@/core/records'
import { useAppState } from '@/core/store'
import type { Rules } from '@/core/validation'
import { placeOf, useHomes } from '@/flows/place/place'
import { tenancyMoveOutSub } from '@/server/actions/moving'
import { isSuccess } from '@/server/call'
import { wordsOf } from '@/server/words'
import { LinkButton } from '@/ui/buttons/LinkButton'
import { CalendarComponent } from '@/ui/calendar/DateSheet'
import { DialogButton } from '@/ui/dialogs/DialogButton'
import { showResult } from '@/ui/dialogs/showResult'
import { DateInput } from '@/ui/forms/DateInput'
import { InputText } from '@/ui/forms/InputText'
import { useForm } from '@/ui/hooks/useForm'
import { useSubmit } from '@/ui/hooks/useSubmit'
import { Touch } from '@/ui/Touch'

interface MoveOutDetailModalProps {
  unit: UnitRecord
  goBack: () => void
  done: () => void
}

/** Where somebody who has left the unit went, and when. */
export function MoveOutDetailModal({ unit, goBack, done }: MoveOutDetailModalProps) {
  const { community } = placeOf(useHomes(), unit)
  const { id_user } = useAppState(({ user }) => user.data)
  // The community is looked up from the unit passed in, not from the one chosen in the app. With
  // owner type 'U' the reason and the place carry no rules and no asterisk; in any other case, a
  // community that was not found included, both are required.
  const isBrief = community?.owner_type === 'U'
  const rules = (text: Rules) => (isBrief ? {} : { rules: { isRequired: true, ...text } })
  const { values, valid, field, change } = useForm({
    date: { rules: { isRequired: true } },
    reason: rules({ minLengthLetter: 3, onlyAlpha: true }),
    place: rules({ onlyAlpha: true, minLengthLetter: 3 }),
  })
  const [isPicking, setIsPicking] = useState(false)
  const place = useRef<ComponentRef<typeof TextInput>>(null)
  const { send } = useSubmit(tenancyMoveOutSub, { accepts: isSuccess })

  const openCalendar = () => {
    // The old date goes first, so leaving the calendar without a choice leaves the field empty
    // and, as the date is required, Submit disabled.
    change({ date: '' })
    setIsPicking(true)
  }
  const pick = (date: string) => {
    change({ date })
    setIsPicking(false)
  }
  const submit = async () => {
    const { ok, reply } = await send({
      id_user,
      id_unit: unit.id_property,
      move_out_date: values.date,
      reasons_for_leaving: values.reason,
      moving_out_to: values.place,
    })
    // After a failure the form stays open with its entries, ready to be sent again.
    if (!ok) return
    // The form is closed before the message opens, so the message does not lie over it. The
    // component may be gone from here on, so nothing below should rely on its state.
    done()
    await showResult({ title: 'Success', message: wordsOf(reply) })
  }

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      style={{ alignSelf: 'stretch', flexGrow: 0 }}
      contentContainerStyle={{ alignItems: 'center', gap: 14 }}
    >
      <Touch onPress={openCalendar} accessibilityLabel="Move Out Date" style={{ alignSelf: 'stretch' }}>
        <DateInput label="Move Out Date" asterisk Date={values.date} />
      </Touch>
      <InputText
        label="Reason for leaving"
        asterisk={!isBrief}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => place.current?.focus()}
        {...field('reason')}
      />
      <InputText ref={place} label="Location you're moving to" asterisk={!isBrief} {...field('place')} />
      <DialogButton title="Submit" active disabled={!valid} onPress={submit} />
      <LinkButton onPress={goBack}>Back</LinkButton>
      <CalendarComponent
        isVisible={isPicking}
        minDate={getTodaysDate()}
        closeOnSelect
        saveDate={pick}
        backToMainModal={() => setIsPicking(false)}
      />
    </ScrollView>
  )
}
