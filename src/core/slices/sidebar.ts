import { reply, slice } from './slice'

/** Bookings, maintenance, trips and donations: the services beside the main tabs. */
export const sidebarReducer = slice(
  [
    [
      'MY_BOOKING_LIST',
      'loading',
      'booking',
      'error',
      {
        pages: { clears: (marker) => marker === 'NOT_LOADED' },
        success: (_, { data }) => ({ isBookingExist: data.length > 0 }),
      },
    ],
    ['MAINTENANCE_LIST', 'maintenanceLoading', 'maintenance', 'maintenanceError'],
    ['PACKAGE_LIST', 'packagesLoading', 'packages', 'packagesError', { as: 'list' }],
    ['MAIN_SUBCATEGORY_LIST', 'mainSubLoad', 'mainSub', 'mainSubError', { as: 'list' }],
    ['SUBMIT_MAINTENANCE_REQUEST', 'submitMaintenanceLoading', 'submitMaintenance', 'submitMaintenanceError'],
    ['HOLIDAY_LIST', 'holidayListLoading', 'holidayList', 'holidayListError', { as: 'list' }],
    ['HOLIDAY_DELETE', 'holidayDeleteLoading', 'holidayDelete', 'holidayDeleteError', reply],
    ['HOLIDAY_START', 'holidayStartLoading', 'holidayStart', 'holidayStartError', reply],
    ['HOLIDAY_DETAILS', 'holidayDetailsLoading', 'holidayDetails', 'holidayDetailsError'],
    ['HOLIDAY_UPDATE', 'holidayUpdateLoading', 'holidayUpdate', 'holidayUpdateError', reply],
    ['HOLIDAY_EMGR', 'holidayEmgrLoading', 'holidayEmgr', 'holidayEmgrError'],
    [
      'CAPTURE_DONATION',
      'captureDonateLoading',
      'captureDonate',
      'captureDonateError',
      { from: 'reply', serverStatus: true },
    ],
    [
      'GET_DONATION_CONFIG',
      'getDonateConfigLoading',
      'getDonateConfig',
      'getDonateConfigError',
      { from: 'reply', serverStatus: true },
    ],
  ],
  { isBookingExist: undefined as boolean | undefined },
)
