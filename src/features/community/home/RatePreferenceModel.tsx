/*
 * Asks the user to tick survey questions about a community and sends the ticked ids. The questions
 * load through `useLoad`, ticks gather in `chosen`, and `done` submits them, closes the sheet and
 * then shows the result. Closing by either way runs through `close`, which also clears the
 * answers.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { record, requiredId, rows, text, type Id } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { theme } from '@/core/theme'
import { ratePreferenceAction, ratePrefeSubmitAction } from '@/server/actions/services'
import { NoData } from '@/ui/cards/NoData'
import { CustomText } from '@/ui/CustomText'
import { showResult } from '@/ui/dialogs/showResult'
import { requiredText } from '@/ui/forms/commonRows'
import { ErrorText } from '@/ui/forms/ErrorText'
import { TickField } from '@/ui/forms/TickField'
import { useLoad } from '@/ui/hooks/useLoad'
import { useSubmit } from '@/ui/hooks/useSubmit'
import { Loaded } from '@/ui/Loaded'
import { Sheet } from '@/ui/sheets/Sheet'
import { looks } from '../looks'
import { toggled } from '../toggled'

/**
 * The id serves three times: as the React key, as the entry in `chosen` and as the answer that is
 * sent.
 */
const Questions = rows(record({ id_survey_question: requiredId, survey_question: text }))

interface RatePreferenceProps {
  isVisible: boolean
  closeModal: () => void
  communityId: Id
}

/** Asks what matters most to the user in a place to live. */
export function RatePreferenceModel({ isVisible, closeModal, communityId }: RatePreferenceProps) {
  const { id_user } = useAppState(({ user }) => user.data)
  // The load does not depend on `isVisible`, so the questions are asked for by the mounted
  // component and not by the opening of the sheet.
  const load = useLoad(ratePreferenceAction, { id_community: communityId }, Questions)
  const { send } = useSubmit(ratePrefeSubmitAction)
  const [chosen, setChosen] = useState<Id[]>([])
  // Holds back the "required" message until the user has ticked something or pressed Done. Ticking
  // one question and unticking it leaves `chosen` empty but touched, so the message appears.
  const [isTouched, setIsTouched] = useState(false)

  const toggle = (id: Id) => {
    setChosen(toggled(chosen, id))
    setIsTouched(true)
  }
  // The home keeps this component mounted and only switches `isVisible`, so the state has to be
  // cleared here. Otherwise the old ticks and the message would be there at the next opening.
  const close = () => {
    setChosen([])
    setIsTouched(false)
    closeModal()
  }
  // Marking the form as touched comes first, so that Done without a tick shows the message instead
  // of doing nothing.
  const done = async () => {
    setIsTouched(true)
    if (!chosen.length) return
    const { ok, reply } = await send({ id_user, id_community: communityId, surveyanswer: chosen })
    // After a failed send the sheet stays open with its ticks, and the user can press Done again.
    if (!ok) return
    close()
    // `ok` decides whether the sheet closes, the reply's own status only which thanks are shown:
    // any status other than "success" gives the shorter one.
    await showResult({
      title: 'Success',
      message: reply.status === 'success' ? 'Thank you for your feedback.' : 'Thank You.',
    })
  }

  return (
    <Sheet
      open={isVisible}
      firm
      onClose={close}
      title="Feedback"
      action={{ title: 'Done', onPress: () => void done(), faded: !chosen.length }}
    >
      <ScrollView>
        <View style={styles.lead}>
          <CustomText style={looks.title}>Rate Your Community Preferences</CustomText>
          <CustomText style={looks.text}>
            Select from the list the most important considerations for you in choosing or staying in a
            particular residential property
          </CustomText>
        </View>
        <View style={styles.list}>
          <Loaded load={load}>
            {(questions) =>
              questions.length ? (
                questions.map(({ id_survey_question: id, survey_question }) => (
                  <TickField
                    key={id}
                    label={survey_question}
                    value={chosen.includes(id)}
                    onChangeText={() => toggle(id)}
                  />
                ))
              ) : (
                <NoData message="No Data" />
              )
            }
          </Loaded>
        </View>
      </ScrollView>
      {isTouched && !chosen.length && (
        <View style={styles.foot}>
          <ErrorText>{requiredText}</ErrorText>
        </View>
      )}
    </Sheet>
  )
}

/**
 * The message is 40 high and pulled up by 40, so it lies over the end of the scroll area and its
 * appearance moves nothing. The list's bottom padding of 40 keeps the last question clear of it
 * when scrolled to the end; the three numbers belong together.
 */
const styles = StyleSheet.create({
  lead: { padding: 20, gap: 6, backgroundColor: theme.colors.backgroundColor },
  list: { minHeight: 200, paddingHorizontal: 20, paddingTop: 12, paddingBottom: 40 },
  foot: {
    height: 40,
    marginTop: -40,
    paddingTop: 8,
    paddingHorizontal: 20,
    backgroundColor: theme.colors.white,
  },
})
