/*
 * Lets a user give an opinion of one class booking, by a survey modal or by a form on the page,
 * under two tabs. The booking id comes from the route parameters and is handed to both. Each of
 * them sends through `useClassFeedback`, so their answers must have the same shape: question ids
 * as keys and face numbers as values.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { id, part, read, type Id } from '@/core/shapes'
import { toUcFirst } from '@/core/texts'
import { DetailButton, DetailCard, Heading } from '@/flows/details/DetailSheet'
import { showFeedback } from '@/server/actions/bookings'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { SwitchTab } from '@/ui/cards/SwitchTab'
import { FieldLabel } from '@/ui/forms/FieldLabel'
import { FormScroll } from '@/ui/forms/FormScroll'
import { InputText } from '@/ui/forms/InputText'
import { PickerField } from '@/ui/forms/PickerField'
import { useForm } from '@/ui/hooks/useForm'
import { useLoad } from '@/ui/hooks/useLoad'
import { useParams } from '@/ui/navigation/useParams'
import { BookingBar } from '../BookingBar'
import { FeedbackForClassModal, feedbackQuestions, useClassFeedback } from './FeedbackForClassModal'

/**
 * These numbers are the tab ids, and the `tab` state is compared with them to choose what is
 * drawn.
 */
const [give, view] = [0, 1]
const tabs = [
  { id: give, val: 'Give Feedback' },
  { id: view, val: 'View Feedback' },
]
/**
 * Values count from 1: Happy is 1, Ok is 2 and Sad is 3, so a lower number is a better opinion.
 */
const faces = ['Happy', 'Ok', 'Sad'].map((title, i) => ({ title, value: i + 1 }))
/**
 * Ten choices from '1' to '10'. They are strings, like the form's starting `score`, so that the
 * selected value has the type of the options.
 */
const scale = Array.from({ length: 10 }, (_, i) => ({ title: `${i + 1}`, value: `${i + 1}` }))

/** What the user thinks of a class. */
export default function FeedBackForClasses() {
  const { detailsId } = read(part({ detailsId: id }), useParams())
  useLoad(showFeedback, detailsId ?? null)
  // The page opens on the form, not on the button that leads to the survey.
  const [tab, setTab] = useState(view)
  // Kept apart from `tab`, because the modal is drawn outside the tab content and stays mounted
  // whichever tab is chosen.
  const [isAsking, setIsAsking] = useState(false)
  return (
    <View style={styles.screen}>
      <BookingBar title="Feedback" />
      <FormScroll contentContainerStyle={styles.page}>
        <SwitchTab value={tabs} selected={tab} onChange={(chosen) => setTab(chosen.id)} />
        {tab === give ? (
          <DetailButton title="Give Feedback" onPress={() => setIsAsking(true)} />
        ) : (
          <SampleFeedback booking={detailsId} />
        )}
      </FormScroll>
      <FeedbackForClassModal isVisible={isAsking} closeModal={() => setIsAsking(false)} id={detailsId} />
    </View>
  )
}

/** Begins with a sample, not with what was said about this booking. */
function SampleFeedback({ booking }: { booking?: Id }) {
  const send = useClassFeedback(booking)
  // Builds one answer per question, such as { '1': 1, '2': 1 } and so on, which selects Happy
  // everywhere at first. A question added to `feedbackQuestions` thus gets a starting value
  // without a change here.
  const form = useForm({
    answers: { value: Object.fromEntries(feedbackQuestions.map((question) => [question.id, 1])) },
    score: { value: '1' },
    comment: { value: 'Sss', rules: { isRequired: true, minLengthLetter: 3 } },
  })
  // Each picker copies these answers and replaces its own key, since `answers` is a single form
  // field and the new object has to carry the other questions too. On submit, `touchAll` comes
  // first, and `send` runs only if it returns a truthy value.
  const { answers } = form.values
  return (
    <>
      <Heading>User Feedback</Heading>
      <DetailCard rows={[['Service Type :', 'Class Booking']]} />
      <Heading>Application Details</Heading>
      <DetailCard
        rows={[
          ['Name :', 'A Resident'],
          ['Email :', 'resident@example.com'],
        ]}
      />
      <View>
        {feedbackQuestions.map((question) => (
          <PickerField
            key={question.id}
            label={toUcFirst(question.text)}
            options={faces}
            value={answers[question.id]}
            onChangeText={(face: number) => form.change({ answers: { ...answers, [question.id]: face } })}
          />
        ))}
        <PickerField label="Scale :" options={scale} {...form.field('score')} />
        <FieldLabel>Any recommendations to enhance your experience?</FieldLabel>
        <InputText label="Comment" multiline style={styles.comment} {...form.field('comment')} />
      </View>
      <KeldButton title="Submit" active onPress={() => void (form.touchAll() && send(form.values))} />
    </>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1 }, page: { gap: 16 }, comment: { marginTop: 8 } })
