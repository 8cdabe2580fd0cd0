/*
 * Pins the action types as plain data: their number, the distinctness of their texts, and the
 * exact text behind some irregular names.
 */
import { ActionTypes, typesOf } from './actionTypes'

test('every action has a name and a text of its own', () => {
  expect(Object.keys(ActionTypes)).toHaveLength(824)
  // A set drops duplicates, so two names with one text would bring its size below 824.
  expect(new Set(Object.values(ActionTypes)).size).toBe(824)
})

test.each([
  ['GET_WALL_SUCCESS', '$api/GET_WALL_SUCCESS'],
  ['HOLIDAY_START_START', 'HOLIDAY_START_START'],
  ['PASS_LOGIN_SUCCESS', '$api/PASS_LOGIN_FINISH_SUCCESS'],
  ['PASS_LOGIN_START', '$api/PASS_LOGIN_START'],
  ['SET_MASTER_SUCCESS', 'api/SET_MASTER_SUCCESS'],
  ['TOTAL_PAYABLE_RESET_SUCCESS', '$reset/TOTAL_PAYABLE_RESET_SUCCESS'],
] as const)('%s keeps the text under which phones have stored it', (name, text) => {
  expect(ActionTypes[name]).toBe(text)
})

test('a family knows its ends in every spelling', () => {
  // The ends are not simply appended: FAIL of GET_LOGIN is found under GET_LOGIN_FINISH_FAIL.
  expect(typesOf('GET_LOGIN').FAIL).toBe(ActionTypes.GET_LOGIN_FINISH_FAIL)
  expect(typesOf('GET_USER_DATA').SUCCESS).toBe(ActionTypes.GET_USER__DATA_SUCCESS)
  expect(typesOf('PASS_LOGIN').SUCCESS).toBe(ActionTypes.PASS_LOGIN_SUCCESS)
})
