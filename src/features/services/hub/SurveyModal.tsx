/*
 * Loads the questions for a closed request, shows them in a sheet and sends the opinion.
 * Alongside, a recheck finds out whether the request is still unrated, and its `standing` rules
 * the sheet: 'open' lets the questions through, 'unknown' offers to ask again and 'over' ends it
 * through `onSent`. Both a sent opinion and one found to exist already thus leave by the same
 * callback.
 */
import { useEffect, useEffectEvent } from 'react'
import type { Fields } from '@/core/records'
import { mapped, record, requiredId, rows, text, within } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { useRecheck } from '@/flows/details/useRecheck'
import { useResume } from '@/flows/details/useResume'
import { addFeedbackAction, feedbackQuestionsAction } from '@/server/actions/services'
import { isGranted } from '@/server/words'
import { showResult } from '@/ui/dialogs/showResult'
import { useLoad } from '@/ui/hooks/useLoad'
import { useSubmit } from '@/ui/hooks/useSubmit'
import { SurveySheet, type Opinion } from '@/ui/sheets/SurveySheet'
import { TryAgain } from '@/ui/TryAgain'
import { isUnrated } from './isUnrated'
import type { RequestRow } from './services'

const Question = mapped(record({ id_survey_question: requiredId, survey_question: text }), (question) => ({
  id: question.id_survey_question,
  text: question.survey_question,
}))
const Questions = within('SurveyQuestion', rows(Question))

interface SurveyModalProps {
  request: RequestRow
  /** The body of the list in which it stood. */
  listedBy: Fields
  /** That list had yet to be read anew, so the opinion may have been given. */
  wasStale: boolean
  open: boolean
  onClose: () => void
  /** The server has the answers, from this sheet or another. */
  onSent: () => void
}

/** What the user thinks of a request that is closed. */
export function SurveyModal({ request, listedBy, wasStale, open, onClose, onSent }: SurveyModalProps) {
  const { request_id, id_service_category } = request
  const { id_user } = useAppState(({ user }) => user.data)
  const { data, failed, loading, reload } = useLoad(
    feedbackQuestionsAction,
    { id_service_request: request_id },
    Questions,
  )
  const survey = useSubmit(addFeedbackAction, { accepts: isGranted })

  // `wasStale` tells the recheck whether the row can be relied on, and `isUnrated` how to find it
  // in the list again.
  const { standing, askAgain } = useRecheck(isUnrated(request, listedBy), wasStale)
  useResume(askAgain)
  // The parent passes a new `onSent` on each render. As an effect event it stays out of the
  // dependencies, so the effect runs on a change of `standing` and still calls the latest
  // callback.
  const end = useEffectEvent(onSent)
  useEffect(() => {
    if (standing === 'over') end()
  }, [standing])

  const submit = async ({ answers, score, comment }: Opinion) => {
    const { ok, reply } = await survey.send({
      id_user,
      id_service_request: request_id,
      id_service_category,
      service_scale: score,
      feedback: comment,
      question: answers,
    })
    // After a failure the sheet stays, and `onSent` is not called.
    if (!ok) return
    // Called before the dialog, so the parent can drop the sheet without waiting for the message
    // to be dismissed.
    onSent()
    await showResult({ title: 'Success', message: reply.message ? 'Thank you for your feedback.' : 'Saved' })
  }
  return (
    <SurveySheet
      open={open}
      questions={standing === 'open' ? data : undefined}
      onClose={onClose}
      onSubmit={submit}
    >
      {standing === 'unknown' ? (
        <TryAgain onPress={askAgain} />
      ) : (
        failed && !loading && <TryAgain onPress={reload} />
      )}
    </SurveySheet>
  )
}
