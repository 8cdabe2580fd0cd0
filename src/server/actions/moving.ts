/*
 * Binds the requests for moving out and moving in to action names. Many of them replace the usual
 * test of a reply: isList asks for a list, isSuccessWithData for a success that brings data, and
 * anyReply leaves the judgement to whoever reads the answer. The choice decides what a screen sees
 * as a failure, so changing a test changes the flow of the screens even though the request stays
 * the same.
 */
import { anyReply, call, isList, isNoRefusal, isSuccessWithData, submit } from '../call'
import {
  addMoveInCommunityCall,
  addMoveInSeverCall,
  addRegisterMoveInSeverCall,
  addUnitMoveInSeverCall,
  checkForPmApi,
  checkUnitsApi,
  checkUserMoveinApi,
  documentValidApi,
  getAdditinalDaysApi,
  getAvailableSlotsApi,
  getExpiryDateApi,
  getExpiryMoveOutApi,
  getGeneralPreclist,
  getInpectionTimeSlotApi,
  getMoveInFurTimeSlotApi,
  getMoveInTimeSlotApi,
  getOwnerHistoryApi,
  getPropUserApi,
  isAmtPendingApi,
  isPropertyOccupitedApi,
  moveInDataApi,
  moveinExistsApi,
  moveInStatusApi,
  moveInUnitsApi,
  moveoutDisabledApi,
  moveoutDisabledWeekNumberApi,
  ownerEnrollApi,
  tenancyContractExApi,
  tenancyMoveOutSubApi,
  unitOccupancyCheckApi,
} from '../requests/moving'
import { getAccessCommunity, unitsfiltterApi } from '../requests/units'

// Moving out
export const tenancyMoveOutSub = submit('MOVEOUT_DETAIL_SUBMIT', tenancyMoveOutSubApi)
/**
 * The end date for moving out has a name apart from GET_MOVEIN_EXPIRY, which getExpiryDate uses,
 * so the two dates do not replace each other.
 */
export const getMoveoutExpiry = call('GET_MOVEOUT_EXPIRY', getExpiryMoveOutApi, anyReply)
export const checkUserMovein = call('IS_MANAGED_DESC', checkUserMoveinApi)
export const moveInStatus = call('MOVEIN_GET_STATUS', moveInStatusApi, anyReply)
export const checkUnits = call('MOVEIN_CHECK_UNIT_STATUS', checkUnitsApi, anyReply)
export const isAmtPending = call('GET_AMOUNT_PENDING', isAmtPendingApi)
export const moveoutDisabled = call('MOVEOUT_DISABLED', moveoutDisabledApi)
export const moveoutDisabledWeekNumber = call('MOVEOUT_DISABLED_WEEK', moveoutDisabledWeekNumberApi)
/**
 * This and the next creator send the same request under two names. The answers are kept apart, so
 * slots asked for in one place do not overwrite those shown in another.
 */
export const getAvailableSlots = call('MOVEIN_AVAILABLE', getAvailableSlotsApi, isList)
export const getAvailableSlotsMove = call('MOVEIN_AVAILABLE_DATA', getAvailableSlotsApi, isList)
export const getAdditinalDaysAmount = call('GET_ADDITIONAL_DAY_AMOUNT', getAdditinalDaysApi)
export const checkForPm = call('CHECK_IF_PM_USER', checkForPmApi)
export const unitOccupancyAction = call('CHECK_IF_TENANT', unitOccupancyCheckApi)
export const tenancyContractEx = call('CHECK_TENANCY_CONTRACT_EXPIRY', tenancyContractExApi)

// Moving in
export const addMoveIn = submit('ADD_MOVEIN', addMoveInSeverCall, isSuccessWithData)
/**
 * MY_SERVICE_REQUEST is also the name of two creators in services.ts, so all three report to the
 * same place and a change to how that name is handled touches each of them. Here a success without
 * data counts as a failure; the other two keep the usual test.
 */
export const addMoveInCommunity = submit('MY_SERVICE_REQUEST', addMoveInCommunityCall, isSuccessWithData)
export const addRegisterMoveIn = submit('ADD_REGISTER_MOVEIN', addRegisterMoveInSeverCall)
/**
 * isNoRefusal asks less than the tests of the neighbouring submits: a reply passes unless it
 * refuses.
 */
export const addUnitServices = submit('ADD_UNIT_MOVEIN', addUnitMoveInSeverCall, isNoRefusal)
/**
 * The request comes from the units requests, as does the one behind getMoveinUnits. A change to
 * either there reaches this flow too.
 */
export const getMoveinCom = call('MOVEIN_COMMUNITY', getAccessCommunity)
export const getMoveinPrecinct = call('MOVEIN_PRECINCT', getGeneralPreclist)
export const getMoveinUnits = call('MOVEIN_UNIT', unitsfiltterApi)
export const getMoveInTimeSlot = call('GET_MOVEIN_TIME_SLOT', getMoveInTimeSlotApi)
/**
 * Of the three time slot requests in this group, this is the one that insists on a list. The other
 * two keep the usual test.
 */
export const getInpectionTimeSlot = call('GET_INSPECTION_TIMESLOT', getInpectionTimeSlotApi, isList)
export const getMoveInFurTimeSlot = call('GET_MOVEIN_FUR_TIME_SLOT', getMoveInFurTimeSlotApi)
export const moveInUnitsAction = call('GET_MOVEIN_UNIT', moveInUnitsApi)
export const moveInData = call('GET_MOVEIN_DATA', moveInDataApi)
export const isPropertyOccupited = call('GET_MOVEIN_OCCUPIED', isPropertyOccupitedApi, anyReply)
export const getExpiryDate = call('GET_MOVEIN_EXPIRY', getExpiryDateApi, anyReply)
export const getPropUser = call('GET_PROP_USER', getPropUserApi, anyReply)
export const moveinExists = call('GET_MOVEIN_EXIST', moveinExistsApi, anyReply)
export const documentValid = call('GET_MOVEIN_DOCS_VALID', documentValidApi, anyReply)
export const ownerEnrollAction = submit('SAVE_OWNER_ONBOARDING', ownerEnrollApi, isSuccessWithData)
export const getOwnerHistoryAction = call('GET_OWNER_HISTORY', getOwnerHistoryApi, anyReply)
