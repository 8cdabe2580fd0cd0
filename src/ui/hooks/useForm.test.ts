/*
 * Drives useForm through its returned functions and checks values, validity and touched marks
 * after each step. The steps of the first test build on one another, so their order matters. The
 * second changes the table between renders instead of the values.
 */
import { act, renderHook } from '@testing-library/react-native'
import { useForm } from './useForm'

test('a form judges what it keeps, and speaks of a field only once it was touched', async () => {
  const { result } = await renderHook(() =>
    useForm({
      name: { rules: { isRequired: true, minLengthLetter: 2 } },
      cards: { value: [] as string[], rules: { isRequired: true } },
      reason: {},
    }),
  )
  expect(result.current.field('name')).toMatchObject({ value: '', valid: false, touched: false })

  // The blanks are trimmed away, so the value stays empty, but the field now counts as touched.
  await act(async () => result.current.field('name').onChangeText('   '))
  expect(result.current.field('name')).toMatchObject({ value: '', valid: false, touched: true })
  expect(result.current.errors.name).toBe('This field is required')

  await act(async () => result.current.change({ name: '  Mariam', cards: ['red'] }))
  expect(result.current.values).toEqual({ name: 'Mariam', cards: ['red'], reason: '' })
  expect(result.current.valid).toBe(true)

  await act(async () => result.current.reset())
  expect(result.current.values).toEqual({ name: '', cards: [], reason: '' })
  // touchAll returns the validity of the current render: after the reset two required fields are
  // empty again.
  await act(async () => expect(result.current.touchAll()).toBe(false))
  expect(result.current.field('cards').touched).toBe(true)
})

test('rules may follow what the user chose', async () => {
  const { result, rerender } = await renderHook(
    ({ needed }: { needed: boolean }) => useForm({ reason: needed ? { rules: { isRequired: true } } : {} }),
    { initialProps: { needed: false } },
  )
  expect(result.current.valid).toBe(true)
  // No value changes here; validity is worked out afresh from the new table.
  await rerender({ needed: true })
  expect(result.current.valid).toBe(false)
})
