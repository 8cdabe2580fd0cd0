/*
 * Shows the documents of a request and, below them, what its reader can do now. tawtheeqStepOf
 * yields the word decision for the owner's form, a function that builds a step for the card, or
 * undefined for neither. That result also decides whether fees are asked for.
 */
import { useAppState } from '@/core/store'
import { allFees, TawtheeqFees } from '@/flows/certificates/fees'
import { tawtheqfes } from '@/server/actions/tawtheeq'
import { useLoad } from '@/ui/hooks/useLoad'
import type { ActionProps } from '../Kind'
import { StepCard } from '../steps/StepCard'
import { ThreadCards } from '../steps/ThreadCards'
import { tawtheeqStepOf } from './steps'
import type { TawtheeqAnswer } from './TawtheeqAnswer'
import { TawtheeqContractOwner } from './TawtheeqContractOwner'

/** The documents of a Tawtheeq request, and what its reader has to do next. */
export function TawtheeqProgress({
  request,
  record,
  answer,
  draft,
  setDraft,
  onDone,
}: ActionProps<TawtheeqAnswer>) {
  const user = useAppState((state) => state.user.data)
  const stepFor = tawtheeqStepOf(answer, user)
  const { data, loading, reload } = useLoad(tawtheqfes, stepFor ? allFees : null, TawtheeqFees)
  // One of the fees comes with the request itself.
  const reloadBoth = () => {
    reload()
    onDone()
  }
  const sheet = { request, draft, setDraft, onDone, fees: { loading, reload: reloadBoth } }
  // Until the fees arrive an empty object takes their place, so a step must cope with each fee
  // being undefined.
  const context = { id: request.request_id, answer, user, draft, fees: data ?? {} }
  // Keyed by level, the card is mounted afresh when the request moves to another level, and keeps
  // no local state from the last one.
  return (
    <>
      <ThreadCards thread={answer.tawtheeq_documents} record={record} />
      {stepFor === 'decision' ? (
        <TawtheeqContractOwner {...sheet} context={context} />
      ) : (
        stepFor && <StepCard key={answer.tawtheeq.level} {...sheet} step={stepFor(context)} />
      )}
    </>
  )
}
