import { openCase } from '../cases.ts'
import { now } from '../dates.ts'
import { Refusal, Reply, required } from '../route.ts'
import type { Call } from '../route.ts'
import { openTransaction } from '../routes/gateway.ts'
import { catalogue } from '../routes/services.ts'
import { residentOf } from '../town.ts'
import type { Case, Fields, Town } from '../town.ts'
import { keepFiles } from '../uploads.ts'
import { stops, type StopName } from './stops.ts'

export interface Entry {
  id_document: string
  issue: string
  comments: string
  document: unknown
  /** 0 while its file is still to come. */
  status: '0' | '1'
  first_name: string
  created_at: string
  id_role: string
  tenant_req: '0' | '1'
}

/** A request for a certificate, with the stops that it has yet to pass. */
export interface Dossier {
  one: Case
  record: Fields
  thread: Entry[][]
  at?: StopName
  road: StopName[]
}

export const answer = (message: string, data: Fields = {}) =>
  new Reply({ status: 'success', message, msg: message, data })

/** The desk for certificates. Its staff never sleep: each step is followed by the next at once. */
export function createOffice(town: Town) {
  const dossiers = new Map<string, Dossier>()
  let lastDocument = 800

  const nameOf = (id_user: string) => residentOf(town, id_user)?.first_name ?? ''
  const holderOf = (id_property: string, as: 'owner' | 'tenant') =>
    town.tenures.find((one) => one.id_property === id_property && one.as === as)?.id_user

  const entry = (issue: string, first_name: string, more: Partial<Entry> = {}): Entry => ({
    id_document: `${++lastDocument}`,
    issue,
    comments: '',
    document: '',
    status: '1',
    first_name,
    created_at: now(),
    id_role: '3',
    tenant_req: '0',
    ...more,
  })

  /** Keeps a file and gives the entry that shows it. */
  function filed(title: string, file: unknown, id_user: string, comments = '') {
    if (!/^data:image\/\w+;base64,./.test(`${file as string}`)) throw new Refusal(`Please upload: ${title}`)
    // Some calls name every file a picture.
    const named = `${file as string}`.replace(/^data:image\/\w+(?=;base64,JVBERi)/, 'data:image/pdf')
    const { paper } = keepFiles(town, `${lastDocument + 1}`, { paper: named })
    return entry(title, nameOf(id_user), { document: paper, comments })
  }

  /** The documents of a call: each a list of its title, maybe a comment, and its file. */
  function papersIn({ list, text }: Call, field: string, least: number) {
    if (list(field).length < least) throw new Refusal('Please upload every document')
    return list(field).map((written) => {
      const [title = '', ...rest] = JSON.parse(written) as string[]
      return filed(title, rest.pop(), text('id_user'), rest[0])
    })
  }

  /** On to the next stop; after the last the request is approved. */
  function advance(dossier: Dossier) {
    const { one, record, thread } = dossier
    dossier.at = dossier.road.shift()
    if (!dossier.at) {
      one.status = 66
      Object.assign(record, { level: '30', noc_certificate: `certificate-${one.request_id}.pdf` })
      return
    }
    const { asks = [], ...fields } = stops[dossier.at]
    Object.assign(record, fields)
    one.status = dossier.at === 'decision' ? 57 : 60
    const comments = '<p>We cannot read this copy. Please send a <b>clear</b> one.</p>'
    const wanted = asks.map(([id_role, title]) =>
      entry(title, 'admin', { id_role, comments, status: '0', created_at: one.created_at }),
    )
    // The staff's wishes about a NOC always stand in the second group.
    if (dossier.at === 'coordinator' && thread[1]) thread[1].push(...wanted)
    else if (wanted.length) thread.push(wanted)
  }

  function keep(one: Case, record: Fields, papers: Entry[], road: StopName[]) {
    const dossier: Dossier = { one, record, thread: [papers], road }
    dossiers.set(one.request_id, dossier)
    // Both sides of a contract follow it.
    if (one.id_service_category === '35')
      one.parties = [holderOf(one.id_property, 'owner'), holderOf(one.id_property, 'tenant')]
    return dossier
  }

  const kindOf = (id_service_category: string) => ({
    id_service_category,
    service_category: catalogue.find(([id]) => id === id_service_category)?.[1] ?? '',
  })

  const tenureIn = ({ text }: Call) =>
    required(
      town.tenures.find((one) => one.id_user === text('id_user') && one.id_property === text('id_unit')),
      'This unit is not yours',
    )

  return {
    entry,
    filed,
    papersIn,
    advance,
    holderOf,
    keep,
    kindOf,
    tenureIn,

    open(call: Call, category: string, papers: Entry[], road: StopName[], record: Fields = {}) {
      const { id_user, id_property } = tenureIn(call)
      return keep(openCase(town, { id_user, id_property, ...kindOf(category) }), record, papers, road)
    },

    find: (id: string) => required(dossiers.get(id), 'This request does not exist'),

    /** The request that a call names, which must be waiting for just that call. */
    waitingAt({ text }: Call, ...names: StopName[]) {
      const dossier = required(dossiers.get(text('id_service')), 'This request does not exist')
      if (!dossier.at || !names.includes(dossier.at)) throw new Refusal('This step has been taken already')
      return dossier
    },

    /** Takes the files for the entries that a call names by id. What it gives puts them into the thread. */
    answered(call: Call, { thread }: Dossier, wanted: (entry: Entry) => boolean) {
      const entries = thread.flat().filter(wanted)
      const named = (JSON.parse(call.text('document') || '[]') as unknown[]).map(String)
      if (entries.some(({ id_document }) => !named.includes(id_document)))
        throw new Refusal('Please upload every document')
      const papers = papersIn(call, 'issue', entries.length)
      return () => {
        for (const one of entries) Object.assign(one, { status: '1', tenant_req: '0' })
        if (papers.length) thread.push(papers)
      }
    },

    /** A fee before VAT. Nothing moves until it is paid. */
    charge: (fee: number, message: string, paid: () => void) =>
      answer(message, { transaction_id: openTransaction(town, Math.round(fee * 105) / 100, paid) }),

    /** What NOC and Tawtheeq details have in common. */
    shown({ one, record, thread, at }: Dossier) {
      const unit = town.units.find(({ id_property }) => id_property === one.id_property)
      const { first_name, email, phone } = residentOf(town, one.id_user) ?? {}
      const words = { 57: 'Open', 60: 'In Progress', 61: 'Closed', 66: 'Approved', 67: 'Reject' }
      return {
        request: {
          ...unit,
          ...record,
          first_name,
          email,
          phone,
          id_unit: one.id_property,
          community_code: town.communities.find((place) => place.id_community === unit?.id_community)
            ?.reference_number,
          id_service_category: one.id_service_category,
          service_req_num: one.request_number,
          serv_status: words[one.status],
          status: `${one.status}`,
          created_at: one.created_at,
        },
        documents: { ...thread },
        roleDetails: { role_name: at ? (stops[at].waits ?? 'Owner') : 'NOC Coordinator' },
      }
    },

    /** The bills of a unit that are not paid in full. */
    debtOf(id_property: string) {
      const bills = town.bills.filter(
        (bill) => bill.id_property === id_property && bill.amount + bill.penalty - bill.paid > 0.005,
      )
      const sum = (part: (bill: (typeof bills)[number]) => number) =>
        bills.reduce((total, bill) => total + part(bill), 0).toFixed(2)
      return {
        bills,
        outstanding_amount: sum((bill) => bill.amount + bill.penalty - bill.paid),
        penality_amount: sum((bill) => Math.min(bill.penalty, bill.amount + bill.penalty - bill.paid)),
      }
    },
  }
}

export type Office = ReturnType<typeof createOffice>
