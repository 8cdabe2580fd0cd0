/*
 * Requests the Tawtheeq NOC for a unit, for an individual or a company as owner. The chosen type
 * decides which papers are listed, which files are sent and which number goes into the body.
 * Loaded fees hold the form back until the NOC fee and the ADDC fee are both known, since the body
 * carries both. The fee line shows the NOC fee with VAT, whereas the body gets it without.
 */
import { isOwner } from '@/core/roles'
import { useAppState } from '@/core/store'
import { FeeLine } from '@/flows/certificates/FeeLine'
import { allFees, areKnown, feeLine, TawtheeqFees, withWholeVat } from '@/flows/certificates/fees'
import { useTemplates } from '@/flows/certificates/templates'
import { saveTawtheeqNOCRequestAction, tawtheqfes } from '@/server/actions/tawtheeq'
import { noDocuments } from '@/ui/forms/FormFields'
import { useForm } from '@/ui/hooks/useForm'
import { useLoad } from '@/ui/hooks/useLoad'
import { tawtheeqNocBody } from './bodies'
import { CertificateForm } from './CertificateForm'
import { tawtheeqNocCheck } from './checks'
import { serviceCharge } from './debts'
import { companyPapers, individualPapers } from './tawtheeqPapers'
import { useUnitCheck } from './useUnitCheck'
import { tawtheeqFailed, tawtheeqWords } from './words'

/**
 * These numbers are sent as `type_owner`, so they are part of the request and not just keys for
 * the radio buttons.
 */
const [individual, company] = [0, 1]
const types = [
  { value: individual, title: 'Individual' },
  { value: company, title: 'Company' },
]

/** An owner asks for leave to register the unit's tenancy without the firm. */
export default function TawtheeqNoc() {
  // Passed on as `paysDebts`: the role of the signed-in user, not the verdict on the unit, settles
  // it on this form.
  const owns = useAppState(({ user }) => isOwner(user.data))
  // Each type keeps its own files. Switching from one to the other and back loses nothing, and the
  // body takes the files of the type on screen.
  const form = useForm({ type: { value: individual }, ofIndividual: noDocuments, ofCompany: noDocuments })
  const checked = useUnitCheck(tawtheeqNocCheck, { onOtherUnit: form.reset })
  const links = useTemplates()
  const cost = useLoad(tawtheqfes, allFees, TawtheeqFees)

  // An empty object while loading makes both fees undefined, so `isPriced` is false and the line
  // has no text.
  const fees: TawtheeqFees = cost.data ?? {}
  const isPriced = areKnown(fees.tawtheeq_noc_fees, fees.tawtheeq_addc_fees)
  const { type, ofIndividual, ofCompany } = form.values
  const isCompany = type === company
  // Both document rows refer to this one list, which works because just one of them is shown at a
  // time.
  const papers = (isCompany ? companyPapers : individualPapers)(links)
  return (
    <CertificateForm
      {...tawtheeqWords}
      title="Tawtheeq NOC"
      checked={checked}
      ledger={serviceCharge}
      paysDebts={owns}
      debtWords={{ paid: () => 'Paymet Successfull', failed: tawtheeqFailed }}
      form={form}
      fields={{
        type: { kind: 'radio', label: 'Owner Type', asterisk: true, inRow: true, options: types },
        ofIndividual: !isCompany && { kind: 'documents', rows: papers },
        ofCompany: isCompany && { kind: 'documents', rows: papers },
      }}
      isReady={isPriced}
      send={saveTawtheeqNOCRequestAction}
      body={(unit, user) =>
        tawtheeqNocBody({ unit, user, papers, files: isCompany ? ofCompany : ofIndividual }, type, fees)
      }
      paymentTitle="TawtheeqNoc"
      leavesAfter={0}
    >
      <FeeLine load={cost}>
        {isPriced ? feeLine(withWholeVat(fees.tawtheeq_noc_fees), 'Tawtheeq NOC') : undefined}
      </FeeLine>
    </CertificateForm>
  )
}
