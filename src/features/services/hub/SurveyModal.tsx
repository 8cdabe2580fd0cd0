import { mapped, record, requiredId, rows, text, within } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { addFeedbackAction, feedbackQuestionsAction } from '@/server/actions/services'
import { isGranted } from '@/server/words'
import { showResult } from '@/ui/dialogs/showResult'
import { useLoad } from '@/ui/hooks/useLoad'
import { useSubmit } from '@/ui/hooks/useSubmit'
import { SurveySheet, type Opinion } from '@/ui/sheets/SurveySheet'
import { TryAgain } from '@/ui/TryAgain'
import type { RequestRow } from './services'

const Question = mapped(record({ id_survey_question: requiredId, survey_question: text }), (question) => ({
  id: question.id_survey_question,
  text: question.survey_question,
}))
const Questions = within('SurveyQuestion', rows(Question))

interface SurveyModalProps {
  request: RequestRow
  open: boolean
  onClose: () => void
  /** The server has the answers. */
  onSent: () => void
}

/** What the user thinks of a request that is closed. */
export function SurveyModal({ request, open, onClose, onSent }: SurveyModalProps) {
  const { request_id, id_service_category } = request
  const { id_user } = useAppState(({ user }) => user.data)
  const { data, failed, loading, reload } = useLoad(
    feedbackQuestionsAction,
    { id_service_request: request_id },
    Questions,
  )
  const survey = useSubmit(addFeedbackAction, { accepts: isGranted })

  const submit = async ({ answers, score, comment }: Opinion) => {
    const { ok, reply } = await survey.send({
      id_user,
      id_service_request: request_id,
      id_service_category,
      service_scale: score,
      feedback: comment,
      question: answers,
    })
    if (!ok) return
    onSent()
    await showResult({ title: 'Success', message: reply.message ? 'Thank you for your feedback.' : 'Saved' })
  }
  return (
    <SurveySheet open={open} questions={data} onClose={onClose} onSubmit={submit}>
      {failed && !loading && <TryAgain onPress={reload} />}
    </SurveySheet>
  )
}
