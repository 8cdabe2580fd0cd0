/*
 * Binds the requests behind the form for reporting an issue: the choices of category, precinct,
 * floor and common area, the lookup from a QR code, and the report itself.
 */
import { call, setter, submit } from '../call'
import {
  addComplaint,
  getcommonarea,
  getpreclist,
  getQrdataCommonAreaApi,
  getsubcategory,
  selectfloorcommonarea,
  selectprecinctfloor,
} from '../requests/issues'

export const getcommon_area = call('COMMON_AREA', getcommonarea)
export const getsub_category = call('SUB_CATEGORY', getsubcategory)
export const getprecinct_list = call('PRECINCT_LIST', getpreclist)
export const selectprecinct_floor = call('PRECINCT_FLOOR', selectprecinctfloor)
export const selectfloor_commonarea = call('FLOOR_COMMONAREA', selectfloorcommonarea)
export const addComplaintAction = submit('REPORT_ISSUE', addComplaint)
export const getQrdataCommonArea = call('GETQRDATACOMMONAREA', getQrdataCommonAreaApi)
/**
 * Carries no payload and asks no server, so a form can be reset without a connection.
 */
export const resetReportIssue = setter('RESET_REPORT_ISSUE')
