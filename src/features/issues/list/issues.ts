/*
 * Describes the answers about issues and turns them into what the screens show. One shape serves
 * the paged list, another a single issue with its comments, from which rowsOfIssue makes labelled
 * rows. Files sent with a comment are packed here as data URLs.
 */
import { plainLines } from '@/core/stripHtmlTags'
import { maybe, record, requiredId, rows, text, within, type Read } from '@/core/shapes'
import { Activity } from '@/flows/details/Activities'
import { commented } from '@/flows/details/RequestComment'
import { paper } from '@/flows/details/values'
import type { DetailRow } from '@/ui/DetailRows'
import { dataUrl, type UploadItem } from '@/ui/uploads/UploadItem'
import { IssueKind } from '../report/IssueReport'

const ReportedIssueItem = record({
  id_service_req: requiredId,
  service_num: text,
  created_at: text,
  serv_status: text,
  service_category: text,
  community_name: text,
})
type ReportedIssueItem = Read<typeof ReportedIssueItem>

export const listing = {
  shape: within('services', rows(ReportedIssueItem)),
  keyOf: ({ id_service_req }: ReportedIssueItem) => String(id_service_req),
}

/**
 * The floor and the area are read with maybe, which keeps null, a missing field and a text apart;
 * rowsOfIssue depends on that difference.
 */
export const Issue = record({
  ...commented,
  service_req_num: text,
  created_at: text,
  community_code: text,
  precinct_name: text,
  report_unit_name: text,
  unit_name: text,
  service_category: text,
  floor_name: maybe(text),
  area_name: maybe(text),
  category_name: text,
  comment: text,
  file_attachment: text,
})

export const IssueDetails = record({ servicesDetails: Issue, servicesResponse: rows(Activity) })

const none = '--'
/** Keeps a label that has nothing under it. */
const blank = ' '

export function rowsOfIssue(issue: Read<typeof Issue>, hasCategories: boolean): DetailRow[] {
  const { floor_name, area_name, file_attachment } = issue
  // The id is parsed before it is compared with the number of the kind. An empty one gives NaN,
  // which equals nothing, so the issue's own unit is shown.
  const isAgainstUnit = parseInt(issue.id_service_category) === IssueKind.anotherUnit
  // A false takes the place of a row that does not apply. A floor that is null or "" has no row
  // and a missing one shows "--", whereas for the area only null removes the row.
  return [
    ['Community', issue.community_code || none],
    ['Precinct', issue.precinct_name || none],
    ['Unit Name', (isAgainstUnit ? issue.report_unit_name : issue.unit_name) || blank],
    ['Request Type', issue.service_category || none],
    floor_name !== null && floor_name !== '' && ['Floor', floor_name ?? none],
    area_name !== null && ['Area Name', area_name || none],
    hasCategories && ['Category', issue.category_name || none],
    ['Description', plainLines(issue.comment) || none],
    ['Attachment 1', file_attachment ? paper(file_attachment, 'View Attachment') : blank],
  ]
}

/** With a comment on an issue, unlike one on a request, a document goes by its true type. */
export const attachmentOf = (file: UploadItem) =>
  file.typeOfImg === 'pdf' ? `data:application/pdf;base64,${file.img}` : dataUrl(file)
