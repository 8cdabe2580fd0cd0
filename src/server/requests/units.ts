/*
 * Declares the posts that load communities, precincts, units and menus. Only the two unit lists
 * carry `limit`, set to `timeOutNumber`, and the handbook alone is built with `postNothing`.
 */
import { timeOutNumber } from '@/core/addresses'
import { post, postNothing } from '../request'

// The user's communities and units
export const units = post('units', { login: true, limit: timeOutNumber })
export const getUserUnits = post('userUnits', { login: true, limit: timeOutNumber })
export const getAllComunityHandbookApi = postNothing('communityHandbook')
export const checkLateMoveOut = post('lateMoveOutExist', { form: true })
export const getAccessCommunity = post('accessCommunity', { login: true })
export const unitsfiltterApi = post('fillterUnits')
export const getCommunityPrecinct = post('communityPrecinct')
export const getUnitPrecinct = post('unitPrecinct')
export const communityMenuApi = post('communitymenu', { login: true })
