/*
 * Answers the calls for tenancy contracts, category '35', and for their NOC, category '40'. The
 * two save calls check the unit's account and open a dossier whose road depends on who asks and
 * who pays. Most later calls find the dossier at its stop, take files or a fee, and then advance
 * it, at once through done or after payment through paid. Documents that are sent back can pass
 * between tenant and owner, and those turns set the stop by hand and leave the road alone.
 */
import { openCaseOf } from '../cases.ts'
import { Refusal, required } from '../route.ts'
import type { Call, Routes } from '../route.ts'
import type { Town } from '../town.ts'
import { answer, type Dossier, type Entry, type Office } from './office.ts'
import type { StopName } from './stops.ts'

/**
 * Before VAT: office.charge makes 525.00 of 500.
 */
const fees = { tawtheeq_fees: 500, tawtheeq_addc_fees: 100, tawtheeq_map_fees: 300, tawtheeq_noc_fees: 200 }
const received = 'Your request has been received.'

const wantedOf = (role: string) => (entry: Entry) => entry.id_role === role && entry.status === '0'
/**
 * An entry that the tenant left to the owner has status 1 already, so tenant_req alone still marks
 * it. office.answered sets that back to 0 once the file is in.
 */
const isOwners = (entry: Entry) => wantedOf('3')(entry) || entry.tenant_req === '1'

/** Tenancy contracts and their NOC. */
export function tawtheeq(town: Town, office: Office): Routes {
  // Units leave this set when the fee for their registration is paid, and accountOf then stops
  // giving 0 for them.
  const unregistered = new Set(['2712', '1223'])

  /** 0 the unit is not under the firm's account, 1 it is, 2 a request for it is open. */
  const accountOf = (call: Call) => {
    const { id_property } = office.tenureIn(call)
    if (unregistered.has(id_property)) return 0
    // An open request of either category gives 2, so a contract under way also holds back a NOC
    // for the same unit, and the other way round.
    return ['35', '40'].some((category) => openCaseOf(town, id_property, category)) ? 2 : 1
  }
  const mayAsk = (call: Call, account: number) => {
    if (accountOf(call) !== account) throw new Refusal('This cannot be requested for the unit now')
  }

  const done = (dossier: Dossier) => {
    office.advance(dossier)
    return answer(received)
  }
  // What first does comes before advance, so the files of this step stand in the thread ahead of
  // any new wishes of the staff.
  const paid = (dossier: Dossier, fee: number, first = () => {}) =>
    office.charge(fee, received, () => {
      first()
      office.advance(dossier)
    })

  // The stop is checked when the call comes, before a transaction is opened, so a step that was
  // already taken is not charged again.
  const fee = (stop: StopName, amount: number) => (call: Call) => paid(office.waitingAt(call, stop), amount)
  const upload = (stop: StopName, field: string, title: string) => (call: Call) => {
    const dossier = office.waitingAt(call, stop)
    dossier.thread.push([office.filed(title, call.body[field], call.text('id_user'))])
    return done(dossier)
  }
  const certificate = (stop: StopName) => upload(stop, 'tawtheeq_addc_cert', 'ADDC certificate')
  // Serves the owner's turns. Where the step costs a fee, the checked files wait for the payment;
  // otherwise they go in at once.
  const again = (stop: StopName, pays: boolean) => (call: Call) => {
    const dossier = office.waitingAt(call, stop)
    const file = office.answered(call, dossier, isOwners)
    if (pays) return paid(dossier, fees.tawtheeq_addc_fees, file)
    file()
    return done(dossier)
  }

  /** The tenant sends the documents again, or leaves them to the owner. Whatever is left is the owner's turn. */
  function tenantAgain(call: Call) {
    const dossier = office.waitingAt(call, 'tenantAgain', 'bothAgain')
    // A new list of the same entries, so the changes made below show when it is searched again.
    const entries = dossier.thread.flat()
    if (call.text('chk_own_doc') !== '1') office.answered(call, dossier, wantedOf('4'))()
    else for (const one of entries.filter(wantedOf('4'))) Object.assign(one, { status: '1', tenant_req: '1' })
    // After bothAgain the owner's own entry is still open, so the turn goes to the owner. After
    // tenantAgain with the files sent, nothing is left and the road goes on.
    if (!entries.some(isOwners)) return done(dossier)
    // Set by hand, because advance would take the next stop off the road and add the Title Deed
    // that ownerAgain asks for. The level has to be set along with it.
    dossier.at = 'ownerAgain'
    dossier.record.level = '10'
    return answer(received)
  }
  function ownerAgain(call: Call) {
    const dossier = office.waitingAt(call, 'ownerAgain', 'bothAgain')
    const file = office.answered(call, dossier, isOwners)
    return office.charge(fees.tawtheeq_addc_fees, received, () => {
      file()
      // Checked only after payment, so files that the tenant sent in the meantime count. If some
      // are still to come, the turn goes back to the tenant and the road stays as it was.
      if (!dossier.thread.flat().some(wantedOf('4'))) return office.advance(dossier)
      dossier.at = 'tenantAgain'
      dossier.record.level = '9'
    })
  }

  return {
    '/ServiceRequest/tawtheeqfees': () => fees,
    '/ServiceRequest/generateTawtheeqWaiverlibForm': () => 'waiver-of-liability.pdf',
    '/serviceRequest/checkJointOwnerRole': (call) => ({
      id_role: office.tenureIn(call).as === 'owner' ? '3' : '4',
    }),
    '/ServiceRequest/checkRegisterTawtheeqAccount': accountOf,
    '/ServiceRequest/checkRegisterTawtheeqAccountNOC': accountOf,
    '/ServiceRequest/tawtheeqAddUnitOwnerno': (call) => ({ id_unit: office.tenureIn(call).id_property }),
    '/ServiceRequest/checkTawtheeqDetails': ({ text }) =>
      town.requests.filter((one) => one.id_service_category === '35' && one.id_user === text('id_user')),

    '/ServiceRequest/saveTawtheeqRequest': (call) => {
      const { as, id_property } = office.tenureIn(call)
      const registers = call.text('tawtheeq_reg') === '1'
      // Registering needs a unit without an account; a contract needs one that has it and no open
      // request.
      mayAsk(call, registers ? 0 : 1)
      if (as === 'tenant') {
        const papers = office.papersIn(call, 'document', call.text('add_occupant') === '1' ? 11 : 9)
        // A tenant pays nothing here: the request goes straight to the owner's decision.
        return done(office.open(call, '35', papers, ['decision', 'tenantAgain', 'signature']))
      }
      if (registers) {
        // With an empty road the payment approves the request, and it takes the unit out of
        // unregistered just before.
        const dossier = office.open(call, '35', office.papersIn(call, 'document', 4), [])
        return paid(dossier, fees.tawtheeq_map_fees, () => void unregistered.delete(id_property))
      }
      const tenantPays = call.text('pay_by_tenant') === '1'
      // Checked before office.open, so that a refusal leaves no request behind.
      if (tenantPays)
        required(office.holderOf(id_property, 'tenant'), 'This unit has no tenant who could pay')
      const dossier = office.open(call, '35', office.papersIn(call, 'document', 10), [
        'addcFee',
        'addcCertificate',
      ])
      if (!tenantPays) return paid(dossier, fees.tawtheeq_fees)
      // The road becomes tenantFee, tenantPapers, addcFee, addcCertificate. The owner owes nothing
      // yet, so the request moves on without a payment.
      dossier.road.unshift('tenantFee', 'tenantPapers')
      office.advance(dossier)
      return answer(received, { transaction_id: '' })
    },
    '/ServiceRequest/saveTawtheeqNOCRequest': (call) => {
      mayAsk(call, 1)
      if (office.tenureIn(call).as !== 'owner') throw new Refusal('Only the owner can ask for this')
      const papers = office.papersIn(call, 'document', call.text('type_owner') === '1' ? 7 : 5)
      return paid(
        office.open(call, '40', papers, ['addcFee', 'coordinatorsCertificate']),
        fees.tawtheeq_noc_fees,
      )
    },

    '/ServiceRequest/tawtheeqDetails': ({ text }) => {
      const dossier = office.find(text('id_service_req'))
      const { id_property } = dossier.one
      const { request, documents, roleDetails } = office.shown(dossier)
      return {
        tawtheeq: request,
        tawtheeq_documents: documents,
        roleDetails,
        id_role_twq: office.holderOf(id_property, 'owner') === text('id_user') ? '3' : '4',
        sc_outstanding: office.debtOf(id_property).outstanding_amount,
        tawtheeq_addc_fees: fees.tawtheeq_addc_fees,
        addc_whomsoever_sample: '/documents/to-whomsoever-it-may-concern.pdf',
      }
    },
    '/ServiceRequest/tawtheeqOwnerApprove': (call) => {
      const dossier = office.waitingAt(call, 'decision')
      // Read before the choice below, so the waiver is needed whoever pays.
      const waiver = office.papersIn(call, 'issue', 1)
      const file = () => void dossier.thread.push(waiver)
      if (call.text('pay_by_tenant') !== '1') return paid(dossier, fees.tawtheeq_fees, file)
      file()
      // The tenant's fee goes ahead of what is left of the road, here tenantAgain and signature.
      dossier.road.unshift('tenantFee')
      return done(dossier)
    },
    '/ServiceRequest/tawtheeqOwnerReject': (call) => {
      const dossier = office.waitingAt(call, 'decision')
      // Without a stop, waitingAt refuses further steps, and status 67 leaves the unit free for a
      // new request.
      const end = (entries: Entry[]) => {
        dossier.thread.push(entries)
        dossier.at = undefined
        dossier.one.status = 67
      }
      // Reason 0 needs a waiver and ends the request only once the fee of 300 before VAT is paid.
      // Other reasons need a comment and end it at once.
      if (call.text('rejreason') === '0') {
        const waiver = office.papersIn(call, 'issue', 1)
        return office.charge(fees.tawtheeq_map_fees, received, () => end(waiver))
      }
      const comments = required(call.text('comment') || undefined, 'Please say why')
      end([office.entry('Rejected', 'Owner', { comments })])
      return answer(received)
    },
    '/ServiceRequest/tawtheeqContractTenantSubmit': (call) => {
      const dossier = office.waitingAt(call, 'tenantPapers')
      dossier.thread.push(office.papersIn(call, 'issue', call.text('add_occupant') === '1' ? 4 : 3))
      return done(dossier)
    },
    '/ServiceRequest/tawtheeqTenantPayment': fee('tenantFee', fees.tawtheeq_fees),
    '/ServiceRequest/tawtheeqAddcPayment': fee('addcFee', fees.tawtheeq_addc_fees),
    '/ServiceRequest/tawtheeqNOCAddcPayment': fee('addcFee', fees.tawtheeq_addc_fees),
    '/ServiceRequest/tawtheeqSignedFormUpload': upload(
      'signature',
      'signed_tawtheeq_form',
      'Signed registration form',
    ),
    '/ServiceRequest/tawtheeqAddcUploadByOwner': certificate('addcCertificate'),
    '/ServiceRequest/tawtheeqAddcUploadNOCCOByOwner': certificate('coordinatorsCertificate'),
    '/ServiceRequest/tawtheeqNOCAddcUploadNOCCOByOwner': certificate('coordinatorsCertificate'),
    '/ServiceRequest/addcDocumentReuploadbyowner': again('addcAgain', false),
    '/ServiceRequest/addcDocumentReuploadbyownerTawNOC': again('addcAgain', false),
    '/ServiceRequest/tawnocDocumentReuploadbyowner': again('nocAgain', false),
    '/ServiceRequest/tawnocDocumentReuploadbyownerNOC': again('nocAgain', true),
    '/ServiceRequest/tawtheeqDocumentReuploadTenant': tenantAgain,
    '/ServiceRequest/tawtheeqDocumentReupload': ownerAgain,
    '/ServiceRequest/tawtheeqDocumentReuploadCombine': (call) =>
      (call.text('id_role') === '4' ? tenantAgain : ownerAgain)(call),
  }
}
