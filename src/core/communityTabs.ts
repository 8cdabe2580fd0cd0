/** The tabs of a community's home, by the numbers under which other screens and notifications open them. */
export const CommunityTab = {
  description: 0,
  events: 1,
  amenities: 2,
  classes: 3,
  calendar: 4,
  gallery: 5,
  wall: 6,
  documents: 7,
  storage: 8,
} as const

export type CommunityTabId = (typeof CommunityTab)[keyof typeof CommunityTab]
