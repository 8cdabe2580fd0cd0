/*
 * Sets up the office that both kinds of certificate share, fills it with sample requests and
 * returns the calls of both. Each sample is put into the town's requests and also kept by the
 * office, with its papers and the stops still ahead of it. Both sets of routes get the same
 * office, so they work on the same cases.
 */
import { noc } from '../certificates/noc.ts'
import { createOffice } from '../certificates/office.ts'
import type { StopName } from '../certificates/stops.ts'
import { tawtheeq } from '../certificates/tawtheeq.ts'
import { timeFromNow } from '../dates.ts'
import type { Routes } from '../route.ts'
import { residentOf } from '../town.ts'
import type { Case, Town } from '../town.ts'

const [omar, khalid] = ['1004', '1005']

/** All about B-1109, which Omar rents from Khalid. Each waits at the first of its stops. */
const samples: [id_user: string, category: string, road: StopName[]][] = [
  [omar, '35', ['decision', 'signature']],
  [omar, '35', ['tenantFee', 'tenantPapers', 'tenantAgain', 'signature']],
  [omar, '35', ['bothAgain']],
  [
    khalid,
    '35',
    ['ownerAgain', 'nocAgain', 'addcFee', 'addcCertificate', 'coordinatorsCertificate', 'addcAgain'],
  ],
  [khalid, '40', ['nocAgain', 'addcFee', 'coordinatorsCertificate', 'addcAgain']],
  [khalid, '37', ['questions', 'coordinator', 'transfer', 'transferred']],
  [khalid, '39', ['questions']],
]

const buyer = {
  username_arabic: 'خالد المنصوري',
  buyer_name: 'Layla Karim',
  buyer_name_arabic: 'ليلى كريم',
  buyer_email: 'layla@example.com',
  buyer_phone: '+971507788990',
}

/** NOC and Tawtheeq, from the form to the approval. */
export function certificates(town: Town): Routes {
  const office = createOffice(town)

  samples.forEach(([id_user, category, road], index) => {
    // Numbers run from 29001 to 29007 in the order of the samples.
    const request_id = `${29_001 + index}`
    const one: Case = {
      request_id,
      request_number: `SR-${request_id}`,
      id_user,
      id_property: '1223',
      ...office.kindOf(category),
      status: 57,
      created_at: timeFromNow(-45 - index, '09:30'),
    }
    // Puts each request in front, so the last sample ends up first.
    town.requests.unshift(one)
    const papers = ['Title Deed', 'Emirates ID'].map((title) =>
      office.entry(title, residentOf(town, id_user)?.first_name ?? '', {
        document: `${title.replace(' ', '-')}.pdf`,
      }),
    )
    // `keep` runs before `advance`, which takes its result. Road and buyer are copied, so that
    // progress on a case cannot alter the samples; only category '37' has a buyer.
    office.advance(office.keep(one, category === '37' ? { ...buyer } : {}, papers, [...road]))
  })

  return { ...noc(town, office), ...tawtheeq(town, office) }
}
