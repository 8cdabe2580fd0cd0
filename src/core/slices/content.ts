import { noError, slice } from './slice'

/** What the dashboard and the community screens show of the chosen community. */
export const lifestyleReducer = slice(
  [
    ['GET_LIFESTYLE', 'loading', 'data', 'error', { as: 'list' }],
    ['GET_EVENT_GALLERY', 'geteventsLoading', 'getEvents', 'getEventsError', { as: 'as is' }],
    [
      'GET_EVENT_GALLERY_FOLDER',
      'geteventsFolderLoading',
      'getEventsFolder',
      'getEventsFolderError',
      { as: 'as is' },
    ],
  ],
  { getEvents: null, getEventsFolder: null },
)

const popUpAnswer = { storePopUpInfoLoading: false, storePopUpInfoData: {}, storePopUpInfoError: noError }

export const upcomingeventsReducer = slice(
  [['GET_UPCOMINGEVENTS', 'loading', 'data', 'error', { as: 'list' }]],
  popUpAnswer,
)

export const upcomingEventNotificationsReducer = slice(
  [
    ['GET_UPCOMING_EVENTS_NOTI', 'loading', 'data', 'error', { as: 'as is' }],
    ['STORE_POP_UP_INFO', 'storePopUpInfoLoading', 'storePopUpInfoData', 'storePopUpInfoError'],
  ],
  { data: [] },
)

export const communitywallReducer = slice([['GET_COMMUNITYWALL', 'loading', 'data', 'error']], {})

export const documentsReducer = slice([['GET_DOCUMENTS', 'loading', 'data', 'error', { as: 'list' }]], {})

export const servicesReducer = slice(
  [
    ['GET_SERVICES', 'myServicesloading', 'data', 'error'],
    ['GET_FEEDBACK', 'myFeedbackloading', 'feedback', 'error'],
  ],
  {
    loading: false,
    data: { total_new_srv: 0, total_process_srv: 0, total_close_srv: 0 },
    feedback: { total_new_feedback: 0, total_process_feedback: 0, total_close_feedback: 0 },
  },
)

export const CommunityMenuReducer = slice(
  [['GET_COMMUNITY_MENU', 'loading', 'data', 'error', { as: 'list' }]],
  {},
)
