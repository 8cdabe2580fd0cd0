/*
 * Holds the state of the whole trip sheet: the tab, the step and draft of a new trip, the
 * postponement under way and the trip about to be cancelled. A finished draft goes to
 * `InformManager` and a finished postponement to `InformEditManager`, both with `refresh` as the
 * way back. After a notice is accepted, `refresh` clears what was chosen, turns to the past trips
 * and loads them again.
 */
import { useState } from 'react'
import { RefreshControl, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import type { UnitRecord } from '@/core/records'
import type { Id } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { deleteList, getHolidayLists } from '@/server/actions/home'
import { isGranted } from '@/server/words'
import { BackButton } from '@/ui/buttons/BackButton'
import { NoData } from '@/ui/cards/NoData'
import { CustomText } from '@/ui/CustomText'
import { SuccessPopUp } from '@/ui/dialogs/SuccessPopUp'
import { useLoad } from '@/ui/hooks/useLoad'
import { useSubmit } from '@/ui/hooks/useSubmit'
import { Loaded } from '@/ui/Loaded'
import { go } from '@/ui/navigation/go'
import { Modal } from '@/ui/sheets/Modal'
import { Trips } from './answers'
import { ButtonPair } from './ButtonPair'
import { PastCard } from './PastCard'
import { noPlan, postponed, timesOf } from './plan'
import { Postponing } from './Postponing'
import { TripSteps, type Step } from './TripSteps'
import { usePostponement } from './usePostponement'

interface HolidayModalProps {
  isVisible: boolean
  /** The day on which it was opened: a new trip starts then, until another day is chosen. */
  today: string
  /** Those that were chosen then: a new trip is told for them, wherever a notification has moved the app since. */
  units: readonly UnitRecord[]
  closeModal: () => void
}

/**
 * The sheet in which trips are planned, postponed and cancelled. What it shows goes while it is closed or
 * another screen is open, so all that was chosen is kept here.
 */
export default function HolidayModal({ isVisible, today, units, closeModal }: HolidayModalProps) {
  const { height } = useWindowDimensions()
  const { id_user, id_role } = useAppState(({ user }) => user.data)
  const list = useLoad(getHolidayLists, { id_user, id_role }, Trips)
  const [tab, setTab] = useState<'new' | 'past'>('new')
  const [step, setStep] = useState<Step>('startDay')
  const [draft, setDraft] = useState(noPlan)
  // The draft's own `startDay` stays empty until a day is picked, and `today` is filled in only
  // here. After a reset to `noPlan` the plan therefore starts on `today` again.
  const plan = { ...draft, startDay: draft.startDay || today }
  const { postponement, openingId, begin, change, end } = usePostponement()
  // Doubles as the switch of the question below, which is open while this is not undefined. The
  // comparison is with undefined, so an id of 0 would open it too.
  const [cancelId, setCancelId] = useState<Id>()
  const cancellation = useSubmit(deleteList, { accepts: isGranted })

  const keepTrip = () => setCancelId(undefined)
  // Runs on a pull, after a cancellation and as `getHolidayback` from both forms. The form passes
  // a tab number, which is ignored here, as the past trips are shown in each case.
  const refresh = () => {
    setTab('past')
    setStep('startDay')
    // Only the hour and minute of the start outlast the reset; the days and the rest of the plan
    // go back to `noPlan`.
    setDraft(({ startHour, startMinute }) => ({ ...noPlan, startHour, startMinute }))
    end()
    keepTrip()
    list.reload()
  }
  // Only a granted cancellation refreshes, and `refresh` also closes the question. After a refusal
  // or a lost call `cancelId` stays, so "Yes" sends the same id again.
  const cancelTrip = async () => {
    const { ok } = await cancellation.send({ id_holiday: cancelId })
    if (ok) refresh()
  }

  // The heading follows the step: the two start steps ask about going, and the others about coming
  // back.
  const newTab = (
    <>
      <CustomText look="headH5" role="heading">
        {step === 'startDay' || step === 'startTime'
          ? 'When do you plan to go for your Trip?'
          : 'When are you coming back from the Trip?'}
      </CustomText>
      <TripSteps
        trip="new"
        {...{ plan, step }}
        onChange={setDraft}
        onStep={setStep}
        onLeave={closeModal}
        onDone={() => go('InformManager', { data: timesOf(plan), units, getHolidayback: refresh })}
      />
    </>
  )

  // Serves both for a list that came back empty and, through `refused`, for a refusal while no
  // trips are held. Once there are trips in `list.data`, `refused` is false.
  const noTrips = <NoData message="No Data" height={height / 2} />
  // A postponement that has begun takes the place of the list until `end` clears it. Until then
  // the list is shown, and the card whose id equals `openingId` is marked as opening.
  const pastTab = postponement ? (
    <Postponing
      postponement={postponement}
      onChange={change}
      onLeave={end}
      onDone={() =>
        go('InformEditManager', {
          data: postponed(postponement.trip, postponement.plan),
          getHolidayback: refresh,
        })
      }
    />
  ) : (
    <Loaded load={list} refused={!list.data?.length && noTrips}>
      {(trips) =>
        trips.length
          ? trips.map((trip, index) => (
              <PastCard
                key={trip.id}
                {...{ trip, index }}
                isOpening={trip.id === openingId}
                postpone={() => void begin(trip.id)}
                cancel={() => setCancelId(trip.id)}
              />
            ))
          : noTrips
      }
    </Loaded>
  )

  // The question is a sibling of the sheet, not part of its body, so it does not depend on the tab
  // that is shown.
  return (
    <>
      <Modal
        showModal={isVisible}
        showHeader
        title="Trip"
        headerLeftItem={<BackButton onPress={closeModal} />}
        onBgPress={closeModal}
        height={height}
        body={
          <ScrollView refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} />}>
            <View style={styles.page}>
              <ButtonPair
                left={{ title: 'New', testID: 'Trip-New btn', onPress: () => setTab('new') }}
                right={{ title: 'Past', testID: 'Trip-Past btn', onPress: () => setTab('past') }}
                filled={tab === 'new' ? 'left' : 'right'}
              />
              {tab === 'new' ? newTab : pastTab}
            </View>
          </ScrollView>
        }
      />
      <SuccessPopUp
        isVisible={cancelId !== undefined}
        SuccessMessage="Are you sure you want to cancel this Trip"
        showButton
        onSuccess={() => void cancelTrip()}
        onFailure={keepTrip}
        closeModal={keepTrip}
      />
    </>
  )
}

const styles = StyleSheet.create({ page: { padding: 16, gap: 16 } })
