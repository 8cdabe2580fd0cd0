/*
 * Shows a form of file rows, two receipts and a contract, and leaves hiding, closing and handing
 * over to StepSheet, which passes the files on to parentCallback.
 */
import { mustGive } from '@/ui/forms/commonRows'
import { noFile } from '@/ui/forms/FormFields'
import { useForm } from '@/ui/hooks/useForm'
import type { Receipts } from '../draft'
import { StepSheet, type Step } from './StepSheet'

interface DocumentDetailsProps extends Step<Receipts> {
  /** Only tenants have a contract to show, and only some must. */
  hasContract: boolean
  needsContract?: boolean
  /**
   * Adds a hint to the cooling receipt and nothing else: the row is shown either way and gets no
   * mustGive.
   */
  isCoolingRequired: boolean
}

export function DocumentDetails({
  hasContract,
  needsContract,
  isCoolingRequired,
  ...step
}: DocumentDetailsProps) {
  // ejariReceipt starts as noFile and keeps its place in the values when hasContract is false and
  // its row is left out.
  const form = useForm({ electricityReceipt: noFile, districtReceipt: noFile, ejariReceipt: noFile })
  return (
    <StepSheet
      {...step}
      title="Documents"
      form={form}
      fields={{
        electricityReceipt: { kind: 'file', label: 'Electricity & Water Receipt' },
        districtReceipt: {
          kind: 'file',
          label: 'District Cooling Receipt',
          hint: isCoolingRequired ? 'District cooling applies in this community.' : undefined,
        },
        ejariReceipt: hasContract && {
          kind: 'file',
          label: 'Tawtheeq / Ejari Contract',
          ...(needsContract && mustGive),
        },
      }}
    />
  )
}
