import { useClose } from '@/ui/navigation/useClose'
import { ReportanIssueAgainstAnotherUnit } from './ReportanIssueAgainstAnotherUnit'

/** The form as a screen of its own. */
export default function ReportAnIssueAgainstAnotherUn() {
  const close = useClose()
  return <ReportanIssueAgainstAnotherUnit closeModal={close} onReported={close} />
}
