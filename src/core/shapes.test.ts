/*
 * Feeds shapes the odd forms in which values may arrive and checks the one form that comes out,
 * then checks which level of an answer is read.
 */
import {
  amount,
  id,
  maybe,
  names,
  ofReply,
  part,
  read,
  readAnswer,
  record,
  requiredId,
  rows,
  text,
  within,
  type Shape,
} from './shapes'

/**
 * The id is strict and the number forgiving: `{ id: 1 }` is a row with an empty number, while `{}`
 * is none.
 */
const Cheque = record({ id: requiredId, number: text })

// `toEqual` takes an undefined field for a missing one, but keeps null apart from both. The id 0
// counts as an id, so its row stays.
test.each<[string, Shape, unknown, unknown]>([
  ['a number for a text', text, 17, '17'],
  ['a record for a text', text, { en: 'Hello' }, ''],
  ['false for a text', text, false, ''],
  ['an amount with commas', amount, '1,250.50', 1250.5],
  ['an amount of 0', amount, '0.00', 0],
  ['an empty amount', amount, '', undefined],
  ['null for an amount', amount, null, undefined],
  ['an id as it came', id, '007', '007'],
  ['a record for a list', rows(Cheque), { 0: { id: 1 } }, [{ id: 1, number: '' }]],
  ['false for a list', rows(Cheque), false, []],
  ['entries that are no rows', rows(Cheque), [null, 'x', [], {}, { id: 0 }], [{ id: 0, number: '' }]],
  ['an empty list for a record', record({ name: text }), [], undefined],
  ['a missing part', part({ name: text, all: rows(text) }), false, { name: '', all: [] }],
  ['null and missing apart', part({ a: maybe(text), b: maybe(text) }), { a: null }, { a: null }],
  ['a record that may be missing', maybe(Cheque), false, undefined],
  ['names by id', names, { 2: 'Dubai', 3: null }, [{ value: '2', title: 'Dubai' }]],
  ['a list within nothing', within('cheques', rows(Cheque)), null, []],
])('%s', (_, shape, value, output) => expect(read(shape, value)).toEqual(output))

test('a shape reads the data of an answer, unless it asks for the whole', () => {
  // The price stands at both levels with different figures, so 20 or 30 tells which one was read.
  const reply = { price: 30, data: { price: 20 } }
  const Price = within('price', amount)
  expect([readAnswer(Price, reply), readAnswer(ofReply(Price), reply)]).toEqual([20, 30])
})
