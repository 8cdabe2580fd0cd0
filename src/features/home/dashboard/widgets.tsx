import type { ComponentType } from 'react'
import { Counts } from './Counts'
import { CommunityDocuments, CommunityWall, LifestyleOffering, UpcomingEvents } from './feeds'
import { QuickLinks } from './QuickLinks'
import { TotalPayable } from './TotalPayable'

interface Widget {
  /** "ov" and the number by which the stored order knows it. */
  id: string
  label: string
  Body: ComponentType
}

/** Everything the dashboard can show, in the order in which it stands until the user changes it. */
export const DashboardWidgets: readonly Widget[] = [
  { id: 'ov1', label: 'Quick Links', Body: QuickLinks },
  { id: 'ov2', label: 'Total Payable', Body: TotalPayable },
  { id: 'ov3', label: 'My Services', Body: () => <Counts of="srv" /> },
  { id: 'ov4', label: 'My Issues', Body: () => <Counts of="feedback" /> },
  { id: 'ov5', label: 'Upcoming events', Body: UpcomingEvents },
  { id: 'ov6', label: 'Lifestyle Offering', Body: LifestyleOffering },
  { id: 'ov7', label: 'Community Wall', Body: CommunityWall },
  { id: 'ov8', label: 'Community Documents', Body: CommunityDocuments },
]
