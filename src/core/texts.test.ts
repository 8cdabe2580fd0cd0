/*
 * Pins the letter-case helpers: a missing text becomes empty, and "404" equals its own upper case
 * yet comes out of `calm` unchanged.
 */
import { calm, CapsFirstLetter, toUcFirst } from './texts'

test('a first letter is raised, and the rest lowered only where asked', () => {
  expect(toUcFirst('mID')).toBe('MID')
  expect(toUcFirst(null)).toBe('')
  expect(CapsFirstLetter('IN PROGRESS')).toBe('In progress')
})

test('only a message without small letters is read as shouting', () => {
  expect(['SLOT IS TAKEN', 'Slot IS taken', '404', null].map(calm)).toEqual([
    'Slot is taken',
    'Slot IS taken',
    '404',
    '',
  ])
})
