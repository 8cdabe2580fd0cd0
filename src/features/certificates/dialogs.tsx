/*
 * Shows a question in a layer and passes the answer to its caller.
 */
import { Question, type Answer } from '@/flows/certificates/Question'
import { openLayer } from '@/ui/layers/layers'

export const ask = (question: string) =>
  openLayer<Answer>((close) => <Question onAnswer={close}>{question}</Question>, undefined)
