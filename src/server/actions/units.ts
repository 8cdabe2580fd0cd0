import { call } from '../call'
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
export const communityAccess = call('SESSION_COMMUNITY_ACCESS', getAccessCommunity)
export const communityPrecinct = call('SESSION_COMMUNITY_PRECINCT', getCommunityPrecinct)
export const unitPrecinct = call('SESSION_UNIT', getUnitPrecinct)
