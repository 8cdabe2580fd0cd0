import { dayjs } from '@/core/dates'
import type { CommunityRecord, UnitRecord } from '@/core/records'
import type { Id } from '@/core/shapes'
import { dataUrl, type UploadItem } from '@/ui/uploads/UploadItem'

/** The service categories that tell the two reports apart. */
export const IssueKind = { anotherUnit: 11, commonArea: 12 } as const

/** In these communities a place is named by a category, not by floor and area. */
export const hasCategories = (community?: CommunityRecord) => community?.owner_type === 'U'

/** Parking goes as a text, all the others as numbers. */
export const unitIssueCategories = [
  { value: 142, title: 'Noise' },
  { value: 143, title: 'Residents Behaviour' },
  { value: 144, title: 'Smoking in Unauthorized Areas' },
  { value: '145', title: 'Parking' },
  { value: 146, title: 'Security' },
  { value: 147, title: 'Maintenance and Cleaning' },
  { value: 148, title: 'Pets' },
  { value: 149, title: 'Other' },
]

interface CommonAreaIssue {
  precinct: Id
  floor: Id
  area: Id
  category: Id
  notes: string
  asset: string
  code: string
}

/** It is filed under the reporter's own unit, wherever the area lies. */
export const commonAreaReport = (issue: CommonAreaIssue, byCategory: boolean, unit?: UnitRecord) => ({
  id_community: unit?.id_community ?? 0,
  id_unit: unit?.id_property ?? 0,
  id_precinct: issue.precinct,
  id_floor: issue.floor,
  id_main_category: issue.area,
  ...(byCategory && { id_common_area: issue.category }),
  id_service_category: IssueKind.commonArea,
  comment: issue.notes,
  asset_name: issue.asset,
  qr_code: issue.code,
})

export const anotherUnitReport = (
  { category, notes }: { category: Id; notes: string },
  unit: UnitRecord,
) => ({
  id_community: unit.id_community,
  id_unit: String(unit.id_property),
  id_precinct: unit.id_precinct,
  unit_name: unit.unit_name,
  id_service_category: IssueKind.anotherUnit,
  id_main_category: category,
  comment: notes,
})

/** How every report ends. The server expects the photo under the label of a PDF. */
export const signatureOf = (id_user: Id | null, photo: UploadItem | null) => ({
  created_by: id_user,
  request_by: id_user,
  created_at: dayjs().format('YYYY-MM-DD HH:mm:ss'),
  req_payment_status: 'Y',
  file_attachment: photo ? dataUrl(photo, 'pdf') : '',
})
