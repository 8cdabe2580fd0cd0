import { calm, CapsFirstLetter, stripHtmlTags, toUcFirst } from './texts'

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

test.each([
  ['', null],
  ['<p class="a">Pool<br/>closed</p>', 'Poolclosed'],
  ['a&nbsp;b &amp; c', 'a b &amp; c'],
  ['It&#39;s &#128512;', "It's 😀"],
  ['&#60;b&#62;', '<b>'],
  ['2 <> 3', '2 <> 3'],
  ['&#99999999999;', '&#99999999999;'],
])('markup %p reads %p', (markup, text) => {
  expect(stripHtmlTags(markup)).toBe(text)
})
