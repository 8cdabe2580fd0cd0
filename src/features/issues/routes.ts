/*
 * Lists the screens of this feature under the names that `go` takes. Each module is imported
 * through `later`, and `satisfies` checks the table without widening its keys.
 */
import type { Screens } from '@/shell/screens'
import { later } from '@/ui/later'

export const screens = {
  ReportAnIssue: later(() => import('./list/ReportAnIssue')),
  ReportAnIssueAgainstAnotherUn: later(() => import('./report/ReportAnIssueAgainstAnotherUn')),
  MyService: later(() => import('./list/MyService')),
  MaintenanceRequest: later(() => import('./maintenance/MaintenanceRequest')),
  MaintenancePackages: later(() => import('./maintenance/MaintenancePackages')),
} satisfies Screens
