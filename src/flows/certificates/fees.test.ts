import { whole, withExactVat, withWholeVat } from './fees'

test.each([
  // fee, sent, shown in dirhams, shown with fils
  [100, 100, 105, 105],
  [299, 299, 313, 313.95],
  [19, 19, 19, 19.95],
  [157, 157, 164, 164.85],
  ['100.50', 100, 105, 105.02],
  ['525.75', 525, 551, 551.28],
  ['1,050.00', 1050, 1102, 1102.5],
  [0, 0, 0, 0],
  ['', undefined, undefined, undefined],
  [null, undefined, undefined, undefined],
])('a fee of %p is sent as %p and shown as %p or %p', (fee, ...figures) => {
  expect([whole(fee), withWholeVat(fee), withExactVat(fee)]).toEqual(figures)
})
