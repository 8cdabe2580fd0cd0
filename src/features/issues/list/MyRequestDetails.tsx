/*
 * Loads one issue by its id and shows it in a sheet with its status, its details, the comments so
 * far and a way to add one. A single load feeds all of these, so reloading it, after a comment is
 * sent or when a new message arrives, renews the whole sheet.
 */
import { useState } from 'react'
import { sameId } from '@/core/records'
import type { Id } from '@/core/shapes'
import { Activities } from '@/flows/details/Activities'
import { DetailCard, DetailSheet, StatusLine } from '@/flows/details/DetailSheet'
import { RequestComment } from '@/flows/details/RequestComment'
import { useHomes } from '@/flows/place/place'
import { getSerDetails } from '@/server/actions/services'
import { useLoad } from '@/ui/hooks/useLoad'
import { hasCategories } from '../report/IssueReport'
import { attachmentOf, IssueDetails, rowsOfIssue } from './issues'

interface MyRequestDetailsProps {
  id: Id
  id_community?: Id
  /** The last message that led to the screen. A new one has news of the issue, also while that is open. */
  message?: object
  closeModal: () => void
}

/** One reported issue in full, and what was said about it. */
export function MyRequestDetails({ id, id_community, message, closeModal }: MyRequestDetailsProps) {
  const community = useHomes().communities.find((one) => sameId(one.id_community, id_community))
  const load = useLoad(getSerDetails, { id_service_request: id }, IssueDetails)
  const [heard, setHeard] = useState(message)
  // Runs while rendering: the message is noted first, so the next render finds both equal and each
  // new one reloads once. The comparison is by identity, and the message present on opening causes
  // no reload.
  if (message !== heard) {
    setHeard(message)
    load.reload()
  }
  // Before the first answer issue is undefined, so the sheet has neither title nor content of its
  // own.
  const { servicesDetails: issue, servicesResponse: comments = [] } = load.data ?? {}
  return (
    <DetailSheet
      title={issue?.service_req_num && `#${issue.service_req_num}`}
      onClose={closeModal}
      load={load}
    >
      {issue && (
        <>
          <StatusLine status={issue.serv_status} date={issue.created_at} />
          <DetailCard rows={rowsOfIssue(issue, hasCategories(community))} />
          <Activities comments={comments} />
          <RequestComment record={issue} pack={attachmentOf} onSent={load.reload} />
        </>
      )}
    </DetailSheet>
  )
}
