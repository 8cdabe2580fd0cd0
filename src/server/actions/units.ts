/*
 * Makes the store's action creators for the community and unit requests, all of which need data to
 * succeed. The three session families are also written by `getFullUnitData`, so both ways fill the
 * same state.
 */
import { call, dataOf, hasData } from '../call'
import {
  communityMenuApi,
  getAccessCommunity,
  getAllComunityHandbookApi,
  getCommunityPrecinct,
  getUnitPrecinct,
  units,
  unitsfiltterApi,
} from '../requests/units'

export const communityunits = call('GET_UNITS', units)
export const getAllComunityHandbook = call('GET_ALL_COMMUNITY_HANDBOOK', getAllComunityHandbookApi)
export const unitsfiltter = call('GET_UNIT_FILTTER', unitsfiltterApi)
export const communityMenu = call('GET_COMMUNITY_MENU', communityMenuApi)
// These three are kept as bare lists.
export const communityAccess = call('SESSION_COMMUNITY_ACCESS', getAccessCommunity, hasData, dataOf)
export const communityPrecinct = call('SESSION_COMMUNITY_PRECINCT', getCommunityPrecinct, hasData, dataOf)
/**
 * Only a success is cut down to its data; a failure goes to the store whole.
 */
export const unitPrecinct = call('SESSION_UNIT', getUnitPrecinct, hasData, dataOf)
