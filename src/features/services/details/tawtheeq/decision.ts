/*
 * Reads the owner's decision from the draft and builds the step that carries it out. An approval
 * goes to one server call and both kinds of rejection to another, where rejreason tells them
 * apart: 0 for myself, 1 for other. The bodies are functions, put together only when called.
 */
import { areKnown, contractFeeLine, feeLine, whole, withWholeVat } from '@/flows/certificates/fees'
import { signatureNote } from '@/flows/certificates/notes'
import { asked, paperFields } from '@/flows/certificates/papers'
import { download, type Templates } from '@/flows/certificates/templates'
import { tawOwnerAppr, tawOwnerReje } from '@/server/actions/tawtheeq'
import type { Draft } from '../Kind'
import type { Step } from '../steps/Step'
import type { TawtheeqContext } from './TawtheeqAnswer'

/** The reason counts only for a rejection. */
export function decisionIn({ choice, words }: Draft) {
  // A reason left over from an earlier rejection has no effect here: { choice: 'approve', words: {
  // reason: 'other' } } gives 'approve'.
  if (choice !== 'reject') return 'approve'
  // Without a reason a rejection is taken as myself, so { choice: 'reject' } alone already brings
  // the debt check into play.
  return words?.reason === 'other' ? 'other' : 'myself'
}

/** An owner who registers the tenancy without the firm needs its NOC, and so must not owe it a dirham. */
export const owesFirst = ({ answer, draft }: TawtheeqContext) =>
  decisionIn(draft) === 'myself' && (whole(answer.sc_outstanding) ?? 0) > 0

const waiver = (blank: string) => [
  asked(0, 'waiverForm', 'Signed “Waiver of Liability Form”', {
    label: 'Signed "Waiver of Liability form"',
    link: download(blank),
    hint: signatureNote,
  }),
]

export function decisionStep({ id, answer, user, draft, fees }: TawtheeqContext, links: Templates): Step {
  const decision = decisionIn(draft)
  const id_service = whole(id)
  const id_user = whole(user.id_user)

  if (decision === 'approve') {
    const papers = waiver(links.waiver_lib_form)
    // The tick passes the contract fee to the tenant: ticked, pay_by_tenant goes as 1 and pays is
    // undefined; unticked, they are 0 and 'if asked'.
    const tenantPays = Boolean(draft.isTicked)
    return {
      papers,
      tick: 'Request the tenant to pay',
      fee: areKnown(fees.tawtheeq_addc_fees) ? { line: contractFeeLine(fees.tawtheeq_fees, tenantPays) } : {},
      pays: tenantPays ? undefined : 'if asked',
      send: tawOwnerAppr,
      body: () => ({
        id_service,
        addc_fees: whole(fees.tawtheeq_addc_fees),
        tawtheeq_fees: whole(fees.tawtheeq_fees),
        id_user,
        addc_chk: 0,
        pay_by_tenant: Number(tenantPays),
        ...paperFields('issue', papers, draft.files),
      }),
    }
  }

  // Common to both rejections. The two fees go as they were loaded, while the approval passes its
  // fees through whole.
  const rejection = {
    id_service,
    addc_fees: fees.tawtheeq_addc_fees,
    tawtheeq_noc_fees: fees.tawtheeq_map_fees,
    sc_amount: whole(answer.sc_outstanding),
    id_precinct: whole(answer.tawtheeq.id_precinct),
    id_unit: whole(answer.tawtheeq.id_unit),
  }
  // Leaves before the waiver is built: this reason asks for no paper and no fee, and sends the
  // comment instead.
  if (decision === 'other')
    return { send: tawOwnerReje, body: () => ({ ...rejection, rejreason: 1, comment: draft.words?.comment }) }

  const papers = waiver(links.waiver_lib_form_noc)
  return {
    papers,
    fee: areKnown(fees.tawtheeq_addc_fees)
      ? { line: feeLine(withWholeVat(fees.tawtheeq_map_fees), 'Tawtheeq NOC') }
      : {},
    pays: 'always',
    send: tawOwnerReje,
    body: () => ({
      ...rejection,
      rejreason: 0,
      id_user,
      addc_chk_rea: 0,
      isApiPayment: 'Y',
      ...paperFields('issue', papers, draft.files),
    }),
  }
}
