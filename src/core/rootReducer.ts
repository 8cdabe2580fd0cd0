/*
 * Joins the slices into the app's one state and steps in ahead of them for three actions that
 * replace whole slices: a restore, a sign-out and the deletion of the user's data. Any other
 * action goes straight to the combined reducer, which offers it to every slice.
 */
import { combineReducers } from '@reduxjs/toolkit'
import { ActionTypes } from './actionTypes'
import { billingsReducer } from './slices/billings'
import { communityReducer, tutorialReducer } from './slices/community'
import {
  CommunityMenuReducer,
  communitywallReducer,
  documentsReducer,
  lifestyleReducer,
  servicesReducer,
  upcomingEventNotificationsReducer,
  upcomingeventsReducer,
} from './slices/content'
import { financeReducer } from './slices/finance'
import { inboxMessageReducer } from './slices/inbox'
import { moveInReducer } from './slices/moveIn'
import { paymentReducer } from './slices/payment'
import {
  nationalityReducer,
  notificationPrefReducers,
  profileReducers,
  updateNotificationPrefReducers,
} from './slices/profile'
import { rentalReducer } from './slices/rental'
import { reportissueReducer } from './slices/reportIssue'
import { myServiceReducer } from './slices/service'
import { domainReducer, filtterReducer, sessionReducer, unitReducer } from './slices/sessions'
import { sidebarReducer } from './slices/sidebar'
import type { Action } from './slices/slice'
import { userReducer } from './slices/user'

/**
 * These keys name the parts of the state, and a restore lays its payload over them. A slice that
 * is renamed no longer picks up what was stored under its old key.
 */
export const slices = {
  user: userReducer,
  units: unitReducer,
  lifestyle: lifestyleReducer,
  upcomingevents: upcomingeventsReducer,
  domainStatus: domainReducer,
  communitywall: communitywallReducer,
  documents: documentsReducer,
  services: servicesReducer,
  finance: financeReducer,
  communityMenus: CommunityMenuReducer,
  communityContainer: communityReducer,
  reportissue: reportissueReducer,
  filtterUnits: filtterReducer,
  sessions: sessionReducer,
  billings: billingsReducer,
  inboxMessage: inboxMessageReducer,
  moveIn: moveInReducer,
  payment: paymentReducer,
  myService: myServiceReducer,
  profile: profileReducers,
  nationality: nationalityReducer,
  sidebar: sidebarReducer,
  rental: rentalReducer,
  notificationprefdata: notificationPrefReducers,
  updtaenotificationdata: updateNotificationPrefReducers,
  upcomingEventNotification: upcomingEventNotificationsReducer,
  tutorialsListData: tutorialReducer,
}

export type AppState = { [Name in keyof typeof slices]: ReturnType<(typeof slices)[Name]> }

const combined = combineReducers(slices)

/** What comes back from the phone's storage, slice by slice. */
export const RESTORED = '@@restored'

export function rootReducer(state: AppState | undefined, action: Action): AppState {
  switch (action.type) {
    case RESTORED:
      // The combined reducer runs first so that slices missing from the payload still have a
      // value. Those in the payload win as a whole, not field by field: `{ user }` replaces the
      // user and leaves the rest.
      return { ...combined(state, action), ...action.payload }
    case ActionTypes.GET_LOGOUT_START:
      // An undefined state makes every slice start afresh, a newly added one too, before it
      // handles the action.
      return combined(undefined, action)
    case ActionTypes.DELETE_USER_DATA:
      // Only the user slice falls back to its initial value; the others keep what they hold.
      return combined(state && { ...state, user: undefined }, action)
    default:
      return combined(state, action)
  }
}
