import type { Id } from '@/core/shapes'
import { Activities } from '@/flows/details/Activities'
import { DetailCard, DetailSheet, StatusLine } from '@/flows/details/DetailSheet'
import { RequestComment } from '@/flows/details/RequestComment'
import { getSerDetails } from '@/server/actions/services'
import { useLoad } from '@/ui/hooks/useLoad'
import { useSelection } from '@/ui/hooks/useSelection'
import { hasCategories } from '../report/IssueReport'
import { attachmentOf, IssueDetails, rowsOfIssue } from './issues'

/** One reported issue in full, and what was said about it. */
export function MyRequestDetails({ id, closeModal }: { id: Id; closeModal: () => void }) {
  const { community } = useSelection()
  const load = useLoad(getSerDetails, { id_service_request: id }, IssueDetails)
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
          {issue.serv_status !== 'Closed' && (
            <RequestComment record={issue} pack={attachmentOf} onSent={load.reload} />
          )}
        </>
      )}
    </DetailSheet>
  )
}
