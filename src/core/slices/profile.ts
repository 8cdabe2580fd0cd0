import { reply, slice } from './slice'

/** The resident's own records, the household, and how the current precinct takes payments. */
export const profileReducers = slice(
  [
    ['GET_MEMBERLIST', 'loadingMembers', 'members', 'membersError', { as: 'list' }],
    ['GET_MYPROFILE', 'loadingProfile', 'profiledetails', 'profileError'],
    ['GET_DEACTIVATIONCONF', 'loadingDeactivationConf', 'deactivationConf', 'deactivationConfError', reply],
    ['GET_DEACTIVATIONSUBMIT', 'loadingDeactivationSub', 'deactivationSub', 'deactivationSubError', reply],
    ['GET_VEHICLE', 'loadingVehicle', 'vehicle', 'vehicleError', { as: 'list' }],
    ['GET_VEHICLE_ADD', 'addvehicleInfo', 'addvehicle', 'erroraddvehicle', { says: 'message' }],
    ['DELETE_VEHICLE', 'deleteVehicleInfo', 'deleteVehicle', 'errorDeleteVehicle'],
    ['ADD_MEMBERLIST', 'loadingAddMember', 'addMember', 'addMemberError'],
    [
      'GET_PAYMENT_AVAILABILITY',
      'loadingAvailability',
      'dataAvailability',
      'errorAvailability',
      { from: 'reply', keepsError: true },
    ],
    ['UPDATE_PROFILE', 'loadingUpdate', 'updateProfile', 'updateProfileError'],
    [
      'GET_RELATIONS',
      'relationsLoading',
      'relations',
      'relationsError',
      { from: ({ data }) => data?.relations, as: 'list' },
    ],
    ['GET_USER_DOCUMENT', 'loadingUserDocument', 'userDocument', 'userDocumentError', { as: 'list' }],
    ['UPDATE_MEMBERLIST', 'memberUpdateLoading', 'memberUpdate', 'memberUpdateError'],
    ['DELETE_MEMBERLIST', 'memberDeleteLoading', 'memberDelete', 'memberDeleteError'],
    ['UPDATE_VEHICLE', 'vehicleUpdateLoading', 'vehicleUpdate', 'vehicleUpdateError'],
    ['ADD_DOCUMENT', 'loadingAddDocument', 'addDocument', 'addDocumentError', { keepsError: true }],
    ['GET_DIGITAL_ID', 'loadingDigitalId', 'digitalID', 'digitalIDError', { keepsError: true }],
  ],
  {},
)

export const nationalityReducer = slice([['GET_NATIONALITY', 'loading', 'data', 'error', { as: 'list' }]], {})

export const notificationPrefReducers = slice(
  [
    [
      'GET_NOTIFICATIONPREF',
      'loading',
      'datnotificationPrefdata',
      'notificationPrefError',
      { as: 'list', startsWith: [], failsWith: [], success: () => ({ notificationPrefError: false }) },
    ],
  ],
  { notificationPrefdata: [] as unknown[], datnotificationPrefdata: undefined as unknown[] | undefined },
)

export const updateNotificationPrefReducers = slice(
  [
    [
      'UPDATE_NOTIFICATIONPREF',
      'loading',
      'upadteNotificationPrefdata',
      'updateNotificationPrefError',
      {
        from: ({ status }) => [status],
        as: 'list',
        failsWith: [],
        success: () => ({ updateNotificationPrefError: false }),
      },
    ],
  ],
  {},
)
