/*
 * Requests the utilities certificate for a unit, with its papers and a fee that the server names.
 * The unit check and the fee load run side by side, and the form counts as ready once the fee is
 * known. The same fee value feeds the line on screen, where VAT is added, and the request body,
 * where it goes without VAT as a whole number.
 */
import { FeeLine } from '@/flows/certificates/FeeLine'
import { areKnown, feeLine, UtilityFee, withExactVat } from '@/flows/certificates/fees'
import { useTemplates } from '@/flows/certificates/templates'
import { nocsalefees, nocUtilityRequest } from '@/server/actions/noc'
import { noDocuments } from '@/ui/forms/FormFields'
import { useForm } from '@/ui/hooks/useForm'
import { useLoad } from '@/ui/hooks/useLoad'
import { utilityBody } from './bodies'
import { CertificateForm } from './CertificateForm'
import { utilityCheck } from './checks'
import { serviceCharge } from './debts'
import { utilityPapers } from './nocPapers'
import { useUnitCheck } from './useUnitCheck'
import { nocWords } from './words'

/** The certificate that the suppliers of water and power want to see. */
export default function NocUtility() {
  const form = useForm({ files: noDocuments })
  const checked = useUnitCheck(utilityCheck, { onOtherUnit: form.reset })
  const papers = utilityPapers(useTemplates())
  const cost = useLoad(nocsalefees, undefined, UtilityFee)
  // Undefined until the load has an answer, which `areKnown` turns into a form that is not ready.
  const fee = cost.data?.noc_utilities_fees
  return (
    <CertificateForm
      {...nocWords}
      title="NOC Utility Request"
      checked={checked}
      ledger={serviceCharge}
      debtWords={{ paid: () => 'Paymet Successful!', failed: 'Request Failed' }}
      form={form}
      fields={{ files: { kind: 'documents', rows: papers } }}
      isReady={areKnown(fee)}
      send={nocUtilityRequest}
      body={(unit, user) => utilityBody({ unit, user, papers, files: form.values.files }, fee)}
    >
      <FeeLine load={cost}>{feeLine(withExactVat(fee), 'NOC for utilities')}</FeeLine>
    </CertificateForm>
  )
}
