/*
 * Checks what issues send and show: the bodies of reports, the labels of attachments, the rows of
 * the details and the body of a maintenance request. Bodies are compared as JSON text, so the
 * order of the keys and the difference between 12 and "12" matter as much as the values.
 */
import { read } from '@/core/shapes'
import { attachmentOf, Issue, rowsOfIssue } from './list/issues'
import { hours, maintenanceBody } from './maintenance/maintenance'
import { anotherUnitReport, commonAreaReport, signatureOf } from './report/IssueReport'

/**
 * The property id is a number and the others are texts, so the expected bodies show who converts:
 * a common area report sends 1213, one against a unit sends "1213".
 */
const unit = { id_property: 1213, id_community: '12', id_precinct: '121', unit_name: 'A-1204' }
const issue = { precinct: '122', floor: 5, area: 7, category: '76', notes: 'Dark', asset: 'Lamp', code: 'X1' }

// With the flag true the category goes out as id_common_area; with false that key is absent and
// the category is not sent. Without a unit, community and unit become 0.
test.each([
  [
    'by floor and area',
    commonAreaReport(issue, false, unit),
    '{"id_community":"12","id_unit":1213,"id_precinct":"122","id_floor":5,"id_main_category":7,"id_service_category":12,"comment":"Dark","asset_name":"Lamp","qr_code":"X1"}',
  ],
  [
    'by category, from somebody without a unit',
    commonAreaReport({ ...issue, floor: '', area: '', asset: '', code: '' }, true),
    '{"id_community":0,"id_unit":0,"id_precinct":"122","id_floor":"","id_main_category":"","id_common_area":"76","id_service_category":12,"comment":"Dark","asset_name":"","qr_code":""}',
  ],
  [
    'against a unit',
    anotherUnitReport({ category: 142, notes: 'Loud' }, unit),
    '{"id_community":"12","id_unit":"1213","id_precinct":"121","unit_name":"A-1204","id_service_category":11,"id_main_category":142,"comment":"Loud"}',
  ],
])('a report %s', (_, body, sent) => expect(JSON.stringify(body)).toBe(sent))

test('the photo of a report is labelled a PDF, the attachment of a comment what it is', () => {
  const photo = { img: 'AAAA', typeOfImg: 'png' }
  expect(signatureOf('1', photo).file_attachment).toBe('data:image/pdf;base64,AAAA')
  expect(signatureOf('1', null).file_attachment).toBe('')
  expect(attachmentOf(photo)).toBe('data:image/png;base64,AAAA')
  expect(attachmentOf({ ...photo, typeOfImg: 'pdf' })).toBe('data:application/pdf;base64,AAAA')
})

const units = { unit_name: 'Mine', report_unit_name: 'Theirs' }
// An expected undefined means that there is no row with that label, not that the row is empty.
test.each([
  [{ ...units, id_service_category: 11 }, 'Unit Name', 'Theirs'],
  [{ ...units, id_service_category: '12' }, 'Unit Name', 'Mine'],
  [{ floor_name: null }, 'Floor', undefined],
  [{ floor_name: '' }, 'Floor', undefined],
  [{}, 'Floor', '--'],
  [{ area_name: null }, 'Area Name', undefined],
  [{ area_name: '' }, 'Area Name', '--'],
  [{ category_name: 'Noise' }, 'Category', undefined],
  [{ comment: '<p>Too&nbsp;warm&#33;</p>' }, 'Description', 'Too warm!'],
])('of %j the row "%s" says %s', (record, label, value) => {
  // Rows that do not apply come as false, and have to go before the labels are looked up.
  const rows = rowsOfIssue(read(Issue, record)!, false).filter((row) => !!row)
  expect(rows.find(([name]) => name === label)?.[1]).toBe(value)
})

// The unit with id 1213 stands second in the list, so precinct "121" proves a search by id: the
// first unit would give "122". The hour at index 13 goes out as "01:00 PM".
test('a maintenance request names the precinct of its unit, and the day without a leading zero', () => {
  const wish = {
    unit: 1213,
    type: '3011',
    name: 'Mariam',
    mobile: '+971501234567',
    day: '2031-03-05',
    hour: hours[13]!,
  }
  const service = { id_zt_service: 9, id_master_data: 301, service_name: '', image: '' }
  const other = { ...unit, id_property: 1222, id_precinct: '122' }
  expect(JSON.stringify(maintenanceBody(wish, service, [other, unit], '1001'))).toBe(
    '{"id_property":1213,"id_precinct":"121","sub_category":"3011","preferred_date":"5-Mar-2031","preferred_time":"01:00 PM","contact_name":"Mariam","contact_number":"+971501234567","id_main_category":301,"id_user":"1001"}',
  )
})
