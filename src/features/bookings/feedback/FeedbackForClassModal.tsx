/*
 * Holds the questions asked about a class, the hook that sends the answers, and the modal that
 * collects them. The hook is separate from the modal so that another form can send the same body.
 */
import type { Id } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { classFeedbackAction } from '@/server/actions/services'
import { useSubmit } from '@/ui/hooks/useSubmit'
import { SurveySheet } from '@/ui/sheets/SurveySheet'

/**
 * An id is both the key of its answer and the `key` sent to the server, so ids must stay unique.
 */
export const feedbackQuestions = [
  { id: '1', text: 'How Satisfied you are with our services?' },
  { id: '2', text: 'Responsiveness' },
  { id: '3', text: 'helpfulness' },
  { id: '4', text: 'Friendliness' },
]

interface Feedback {
  answers: Record<string, number>
  score: Id | null
  comment: string | null
}

/** Gives the function that sends an opinion of a class, and tells whether it arrived. */
export function useClassFeedback(id: Id | undefined) {
  const { id_user } = useAppState(({ user }) => user.data)
  const survey = useSubmit(classFeedbackAction, {
    success: () => ({ title: 'Success', message: 'Thank you for your feedback.' }),
  })
  return async ({ answers, score, comment }: Feedback) => {
    // Answers are matched to questions by id, not by position; a question left unanswered goes
    // with an undefined value.
    const { ok } = await survey.send({
      feedback: comment,
      id_service_category: '21',
      id_service_request: id,
      id_user,
      service_scale: score,
      question: feedbackQuestions.map(({ id: key, text }) => ({ key, title: text, value: answers[key] })),
    })
    // The caller decides what follows: the modal below closes on true and stays open on false,
    // which leaves the survey on screen for another attempt.
    return ok
  }
}

interface FeedbackForClassModalProps {
  isVisible: boolean
  closeModal: () => void
  /** The class booking. */
  id?: Id
}

export function FeedbackForClassModal({ isVisible, closeModal, id }: FeedbackForClassModalProps) {
  const send = useClassFeedback(id)
  return (
    <SurveySheet
      open={isVisible}
      questions={feedbackQuestions}
      onClose={closeModal}
      onSubmit={(opinion) => void send(opinion).then((ok) => ok && closeModal())}
    />
  )
}
