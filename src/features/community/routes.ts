/*
 * Maps the community feature's route names to screens that are imported through later, with
 * satisfies checking the map while its exact keys are kept.
 */
import type { Screens } from '@/shell/screens'
import { later } from '@/ui/later'

/**
 * Held in a constant because two routes share this one component.
 */
const CommunityGrid = later(() => import('./menu/CommunityGrid'))

/**
 * Wraps a named export as a default one, the shape the other screens' modules already have.
 */
const bare = (name: 'BareWall' | 'BareGallery' | 'ClassListPage') =>
  later<object>(async () => ({ default: (await import('./menu/bare'))[name] }))

export const screens = {
  CommunityList: later(() => import('./menu/MyCommunityList')),
  CommunityGrid,
  CommunityDirGrid: CommunityGrid,
  CommunityDetails: later(() => import('./home/CommunityDetails')),
  GalleryImageView: later(() => import('./gallery/GalleryImageView')),
  EventGallery: later(() => import('./gallery/EventGallery')),
  EventPhotos: later(() => import('./gallery/EventPhotos')),
  EventPhotosView: later(() => import('./gallery/EventPhotosView')),
  EventNotificationsListing: later(() => import('./announcements/EventNotificationsListing')),
  WebViewComponent: later(() => import('./menu/WebViewComponent')),
  CommunityListingWall: bare('BareWall'),
  Gallery: bare('BareGallery'),
  ClassListPage: bare('ClassListPage'),
} satisfies Screens
