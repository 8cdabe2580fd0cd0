/*
 * Checks the texts for price and period on rows that pass through the real reader first, so
 * missing fields take the form they have in the app.
 */
import { read } from '@/core/shapes'
import { ClassRows, periodOf, priceOf } from './classData'

/**
 * The reader takes a list, so the fields are wrapped in one and the single row is taken out again.
 */
const classOf = (fields: object) => read(ClassRows, [fields])[0]!

// An empty list of packages still counts as packages and hides the price, while null does not.
test.each([
  [{ fees: '1250.5' }, 'AED1,250.50'],
  [{ fees: '50.00', rental: 'Y', packages: null }, 'AED/WEEK/PIECE50.00'],
  [{ fees: '0.00', rental: 'Y' }, 'Free'],
  [{ fees: '0.00', packages: [] }, ''],
  [{ fees: null }, ''],
])('%j costs "%s"', (fields, price) => expect(priceOf(classOf(fields))).toBe(price))

test.each([
  [{ pstart_date: '2024-02-05', pend_date: '2024-03-01' }, '5 February, 2024 - 1 March, 2024'],
  [{ pstart_date: '2024-02-05' }, '5 February, 2024'],
  [{ pend_date: '2024-03-01' }, ''],
])('%j runs "%s"', (fields, period) => expect(periodOf(classOf(fields))).toBe(period))
