/*
 * Declares the posts for reporting a problem, with the lookups that narrow down its place and
 * category. Only the lookup by QR data goes without `login`.
 */
import { post } from '../request'

export const getcommonarea = post('getcommonarea', { login: true })
export const getsubcategory = post('getsubcategory', { login: true })
export const getpreclist = post('getReportPrecinct', { login: true })
export const selectprecinctfloor = post('selectprecinctfloor', { login: true })
export const selectfloorcommonarea = post('selectfloorcommonarea', { login: true })
export const addComplaint = post('addComplaint', { login: true })
export const getQrdataCommonAreaApi = post('getQrdataCommonArea')
