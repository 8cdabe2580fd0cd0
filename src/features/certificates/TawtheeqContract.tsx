/*
 * Has a tenancy contract registered through one screen that takes three shapes: tenant, owner or
 * unit registration. The verdict of the unit check picks the shape, and the table of forms gives
 * its papers, its tick and its fee. Fees are loaded separately, and a shape with a fee waits for
 * them. When the request is done, the list of requests is fetched anew and the user is led back to
 * it.
 */
import { useAppDispatch, useAppState } from '@/core/store'
import { byStatus, refusedAs } from '@/flows/certificates/answers'
import { FeeLine } from '@/flows/certificates/FeeLine'
import { allFees, areKnown, contractFeeLine, TawtheeqFees, whole } from '@/flows/certificates/fees'
import { useTemplates } from '@/flows/certificates/templates'
import { useBackToRequests } from '@/flows/request/useBackToRequests'
import { checkTawtqList, tawtheqfes, tenantTawtqSubmit } from '@/server/actions/tawtheeq'
import { isGranted } from '@/server/words'
import { noDocuments } from '@/ui/forms/FormFields'
import { useForm } from '@/ui/hooks/useForm'
import { useLoad } from '@/ui/hooks/useLoad'
import { contractBody } from './bodies'
import { CertificateForm } from './CertificateForm'
import { contractCheck } from './checks'
import { serviceCharge } from './debts'
import { occupantPapers, ownerPapers, registrationPapers, tenantPapers } from './tawtheeqPapers'
import { useUnitCheck } from './useUnitCheck'
import { tawtheeqFailed, tawtheeqWords } from './words'

/**
 * `fee` is the name of the amount to show, looked up in the loaded fees; undefined means the shape
 * costs nothing here. An undefined `tick` leaves the tick row out.
 */
const forms = {
  tenant: { papers: tenantPapers, tick: 'Add the occupant to the Contract?', fee: undefined },
  owner: { papers: ownerPapers, tick: 'Request the tenant to pay', fee: 'tawtheeq_fees' },
  registration: { papers: registrationPapers, tick: undefined, fee: 'tawtheeq_map_fees' },
} as const

/** A tenant or an owner has the tenancy contract registered; an owner may have to register the unit first. */
export default function TawtheeqContract() {
  const dispatch = useAppDispatch()
  const id_user = useAppState(({ user }) => user.data.id_user)
  const backToRequests = useBackToRequests()
  const form = useForm({ files: noDocuments, isTicked: { value: false }, occupantFiles: noDocuments })
  const checked = useUnitCheck(contractCheck, { onOtherUnit: form.reset })
  const links = useTemplates()
  const cost = useLoad(tawtheqfes, allFees, TawtheeqFees)

  // Undefined until the check has reached a verdict with a form. The body asserts that it is
  // there, so nothing may be sent before that.
  const chosen = checked.verdict?.form
  // The fallback merely keeps the table lookup valid while there is no verdict yet.
  const of = chosen?.of ?? 'tenant'
  const { tick, fee, papers: papersOf } = forms[of]
  const { files, isTicked, occupantFiles } = form.values
  const papers = papersOf(links)
  // The tick field is shared by tenant and owner with different meanings, so the tick alone must
  // not bring up the occupant's papers.
  const ofOccupant = of === 'tenant' && isTicked ? occupantPapers : []
  const fees: TawtheeqFees = cost.data ?? {}
  // A tenant has no fee and is ready at once. Otherwise the figures tested are the ones that
  // `contractBody` sends: for a registration the map fee joins the other two, for an owner the
  // first two arguments are the same.
  const isPriced = !fee || areKnown(fees[fee], fees.tawtheeq_fees, fees.tawtheeq_addc_fees)
  return (
    <CertificateForm
      {...tawtheeqWords}
      title="Tawtheeq Contract"
      unitLabel="Unit Number"
      checked={checked}
      ledger={serviceCharge}
      paysDebts={of === 'owner'}
      debtWords={{ paid: () => 'Paymet Successful!', failed: tawtheeqFailed }}
      form={form}
      fields={{
        files: { kind: 'documents', rows: papers },
        isTicked: tick ? { kind: 'tick', label: tick } : false,
        occupantFiles: { kind: 'documents', rows: ofOccupant },
      }}
      isReady={isPriced}
      send={byStatus(tenantTawtqSubmit)}
      body={(unit, user) =>
        contractBody(
          { unit, user, papers: [...papers, ...ofOccupant], files: { ...files, ...occupantFiles } },
          chosen!,
          isTicked,
          fees,
        )
      }
      accepts={isGranted}
      refused={refusedAs(tawtheeqFailed)}
      paymentTitle={fee && 'TawtheeqContract'}
      leavesAfter={of === 'tenant' ? 1000 : 1500}
      onDone={() => {
        // Not awaited: the way back does not depend on the refreshed list having arrived.
        void dispatch(checkTawtqList({ id_user: whole(id_user) }))
        backToRequests(checked.place.unit?.id_property)
      }}
    >
      {fee && (
        <FeeLine load={cost}>
          {isPriced ? contractFeeLine(fees[fee], of === 'owner' && isTicked) : undefined}
        </FeeLine>
      )}
    </CertificateForm>
  )
}
