/*
 * Ties each booking route name to a screen whose module is imported through a function handed to
 * `later`. `satisfies` checks the table against `Screens` but keeps its own exact keys.
 */
import type { Screens } from '@/shell/screens'
import { later } from '@/ui/later'

export const screens = {
  MyBookings: later(() => import('./mine/MyBookings')),
  BookClassDetails: later(() => import('./mine/BookClassDetails')),
  QRGeneratedForClass: later(() => import('./mine/QRGeneratedForClass')),
  AmenityDetails: later(() => import('./amenity/AmenityDetails')),
  ClassDetails: later(() => import('./classes/ClassDetails')),
  StorageDetails: later(() => import('./storage/StorageDetails')),
  RenewalStorage: later(() => import('./storage/RenewalStorage')),
  FeedBackForClasses: later(() => import('./feedback/FeedBackForClasses')),
} satisfies Screens
