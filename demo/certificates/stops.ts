/** Where a request waits for a resident: the fields of its record, and the documents that the staff ask for. */
interface Stop {
  level: string
  /** Unless it is the owner. */
  waits?: 'Tenant'
  /**
   * advance keeps these out of the record and makes an open entry of each. Role 3 is the owner, 4
   * the tenant.
   */
  asks?: [role: '3' | '4', title: string][]
  /**
   * Copied into the record as it stands. A field that a later stop does not name keeps its value:
   * addc stays 1 from coordinator to transferred.
   */
  [field: string]: unknown
}

/**
 * satisfies checks each stop yet keeps the keys, so that StopName holds just these names; a
 * Record<string, Stop> annotation would let any string through.
 */
const all = {
  // NOC
  questions: {
    level: '2',
    asks: [
      ['3', 'Title Deed'],
      ['3', 'Passport copy'],
    ],
  },
  coordinator: { level: '7', utility_pay: '0', addc: '1', asks: [['3', 'Latest ADDC Bill']] },
  transfer: { level: '7', utility_pay: '1', utility_pay_done: 'T' },
  transferred: { level: '7', utility_pay: '2', utility_pay_done: 'Y' },

  // Tawtheeq
  decision: { level: '1' },
  tenantFee: { level: '2', waits: 'Tenant', pay_by_tenant: 'Y' },
  signature: { level: '4', waits: 'Tenant' },
  tenantAgain: {
    level: '9',
    waits: 'Tenant',
    reject_doc: 'tenant',
    doc_step: '1',
    addc: '1',
    asks: [['4', 'ADDC Bill']],
  },
  ownerAgain: { level: '10', reject_doc: 'owner', doc_step: '1', addc: '1', asks: [['3', 'Title Deed']] },
  addcFee: { level: '11', payment_addc: 'N' },
  addcCertificate: { level: '13' },
  coordinatorsCertificate: { level: '15' },
  addcAgain: { level: '17', addc: '0', asks: [['3', 'ADDC certificate']] },
  nocAgain: { level: '19', addc: '1', asks: [['3', 'Title Deed']] },
  tenantPapers: { level: '22', waits: 'Tenant' },
  bothAgain: {
    level: '24',
    reject_doc: 'both',
    doc_step: '2',
    addc: '1',
    asks: [
      ['4', 'Tenant EID Front side copy'],
      ['3', 'Owner’s EID Back side copy'],
    ],
  },
} satisfies Record<string, Stop>

export type StopName = keyof typeof all
/**
 * Widened to Stop, so that waits and asks can be read on a stop that has neither.
 */
export const stops: Record<StopName, Stop> = all
