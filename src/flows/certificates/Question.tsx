import { ConfirmationModal } from '@/ui/dialogs/ConfirmationModal'

/** Nothing, where the question was closed without an answer. */
export type Answer = 'yes' | 'no' | undefined

export const uaePass = {
  question: 'Registered in UAE Pass?',
  missing: 'Please register in UAE Pass and come back to submit your request again',
}

export const Question = ({
  children,
  onAnswer,
}: {
  children: string
  onAnswer: (answer: Answer) => void
}) => (
  <ConfirmationModal
    isVisible
    modalTitle={children}
    closeModal={() => onAnswer(undefined)}
    buttonTitle1="Yes"
    onYesTapped={() => onAnswer('yes')}
    buttonTitle3="No"
    ontryAgain={() => onAnswer('no')}
  />
)
