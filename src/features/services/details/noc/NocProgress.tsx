/*
 * Shows the papers of a NOC request and, below them, a card for the step that its owner has to
 * take, if there is one. The step is first looked up from the answer and the user, as this decides
 * whether a fee has to be loaded, and then built with that fee.
 */
import { useAppState } from '@/core/store'
import { UtilityFee } from '@/flows/certificates/fees'
import { nocSaleUtilityFees } from '@/server/actions/noc'
import { useLoad } from '@/ui/hooks/useLoad'
import type { ActionProps } from '../Kind'
import { StepCard } from '../steps/StepCard'
import { ThreadCards } from '../steps/ThreadCards'
import { nocStepOf, type NocAnswer } from './steps'

/** The documents of a NOC request, and what its owner has to do next. */
export function NocProgress({ request, record, answer, draft, setDraft, onDone }: ActionProps<NocAnswer>) {
  const user = useAppState((state) => state.user.data)
  const stepFor = nocStepOf(answer, user)
  const isSale = answer.NOC_details.id_service_category === '37'
  const fees = useLoad(nocSaleUtilityFees, stepFor && isSale ? undefined : null, UtilityFee)
  // Built anew on each render, so it follows the draft and a fee that arrives later.
  const step = stepFor?.({ id: request.request_id, answer, user, draft, fee: fees.data?.noc_utilities_fees })
  return (
    <>
      <ThreadCards thread={answer.NOC_documents} record={record} />
      {step && <StepCard {...{ step, fees, request, draft, setDraft, onDone }} />}
    </>
  )
}
