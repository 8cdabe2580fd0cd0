import type { Value } from '../records'
import { slice } from './slice'

const words = (payload: Value) => payload?.msg || payload

/** What the registration and move-in wizards ask and send. A lookup begun anew forgets the last unit's answer. */
export const moveInReducer = slice(
  [
    [
      'ADD_MOVEIN',
      'loading',
      'data',
      'error',
      {
        from: 'reply',
        says: (payload) => payload?.message ?? payload,
        serverStatus: true,
        marks: ['SUCCESS', 'FAIL'],
      },
    ],
    [
      'ADD_REGISTER_MOVEIN',
      'loadingRegister',
      'dataRegister',
      'errorRegister',
      { says: words, marks: ['SUCCESS'] },
    ],
    [
      'ADD_UNIT_MOVEIN',
      'loadingAddUnit',
      'dataAddUnit',
      'errorAddUnit',
      { says: words, marks: ['SUCCESS', 'FAIL'] },
    ],
    [
      'GET_MOVEIN_TIME_SLOT',
      'MoveInTimeSlotLoading',
      'MoveInTimeSlot',
      'errorMoveInTimeSlot',
      { as: 'list', startsWith: [], failsWith: [] },
    ],
    [
      'GET_INSPECTION_TIMESLOT',
      'InspectedTimeLoading',
      'InspectedTime',
      'errorInspectedTime',
      { from: 'reply', as: 'list', startsWith: [], failsWith: [] },
    ],
    [
      'GET_MOVEIN_FUR_TIME_SLOT',
      'moveinFurTimeLoading',
      'moveinFurTime',
      'errormoveinFurTime',
      { as: 'list', startsWith: [], failsWith: [] },
    ],
    ['MOVEIN_COMMUNITY', 'mvCommunityLoading', 'mvCommunity', 'mvCommunityError', { says: words }],
    ['MOVEIN_PRECINCT', 'mvPrecinctLoading', 'mvPrecinct', 'mvPrecinctError', { as: 'list', failsWith: [] }],
    ['MOVEIN_UNIT', 'mvUnitsLoading', 'mvUnits', 'mvUnitsError', { as: 'list', failsWith: [] }],
    ['GET_MOVEIN_UNIT', 'newUnitsLoading', 'newUnits', 'newUnitsError', { as: 'list', failsWith: [] }],
    ['GET_MOVEIN_DATA', 'moveInCheckLoading', 'moveInCheck', 'moveInCheckError'],
    [
      'GET_MOVEIN_OCCUPIED',
      'moveInOccupiedLoading',
      'moveInOccupied',
      'moveInOccupiedError',
      { as: 'as is', startsWith: '' },
    ],
    [
      'GET_MOVEIN_EXPIRY',
      'moveInExpiryLoading',
      'moveInExpiry',
      'moveInExpiryError',
      { as: 'as is', startsWith: '' },
    ],
    ['GET_PROP_USER', 'propUserLoading', 'PropUserData', 'propUserError', { as: 'as is', startsWith: '' }],
    [
      'GET_MOVEIN_EXIST',
      'moveinExistsLoading',
      'moveinExists',
      'moveinExistsError',
      { from: 'reply', startsWith: '' },
    ],
    [
      'GET_MOVEIN_DOCS_VALID',
      'moveinDocsLoading',
      'moveinDocs',
      'moveinDocsError',
      { from: 'reply', startsWith: '' },
    ],
    [
      'MOVEIN_GET_STATUS',
      'moveInStatusLoading',
      'moveInStatus',
      'moveInStatusError',
      { from: 'reply', says: 'message', bare: true, absent: true },
    ],
    [
      'SAVE_OWNER_ONBOARDING',
      'ownerOnboardingLoading',
      'ownerOnboarding',
      'ownerOnboardingError',
      { from: 'reply', says: 'message' },
    ],
    [
      'GET_OWNER_HISTORY',
      'getOwnerHistoryLoading',
      'getOwnerHistory',
      'getOwnerHistoryError',
      { from: 'reply', says: 'message' },
    ],
  ],
  { type: undefined as string | undefined },
)
