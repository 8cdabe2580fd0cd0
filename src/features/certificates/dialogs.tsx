import { Question, type Answer } from '@/flows/certificates/Question'
import { AlertPopModel } from '@/ui/dialogs/AlertPopModel'
import { openLayer } from '@/ui/layers/layers'

export const ask = (question: string) =>
  openLayer<Answer>((close) => <Question onAnswer={close}>{question}</Question>, undefined)

/** Resolves once it was read. */
export const warn = (information: string) =>
  openLayer<void>(
    (close) => (
      <AlertPopModel isVisible closeModal={() => close()} message="warning" information={information} />
    ),
    undefined,
  )
