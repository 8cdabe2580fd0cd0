/*
 * Runs useLoad against a thunk whose promises the test settles by hand, so answers can arrive late
 * or out of order. Each question is pushed to `asked`, and its index there tells which one is
 * being answered. The steps share one mounted hook, so each starts from what the last one left.
 */
import { act, renderHook } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { requiredId } from '@/core/shapes'
import { store, type Thunk } from '@/core/store'
import type { Outcome } from '@/server/call'
import { useLoad } from './useLoad'

/** Answers when the test says so, in any order. */
const asked: { unit: number; answer: (outcome: Outcome) => void }[] = []
const load =
  (unit: number): Thunk<Promise<Outcome>> =>
  () =>
    new Promise((answer) => asked.push({ unit, answer }))
const good = (data: unknown): Outcome => ({ ok: true, reply: { data } })
const bad: Outcome = { ok: false, reply: { message: 'Not now' } }

test('only the answer for the present choice shows, and a failed reload keeps it', async () => {
  const { result, rerender } = await renderHook(
    ({ unit }: { unit: number | null }) => useLoad(load, unit, requiredId),
    {
      initialProps: { unit: 1 as number | null },
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    },
  )
  expect(result.current).toMatchObject({ loading: true, failed: false, data: undefined })

  await rerender({ unit: 2 })
  await act(async () => asked[1]!.answer(good('two')))
  // Unit 1 answers after unit 2 was chosen; the effect's cleanup has already disowned that
  // question, so "two" stays.
  await act(async () => asked[0]!.answer(good('one')))
  expect(result.current).toMatchObject({ loading: false, data: 'two' })

  await act(async () => result.current.reload())
  expect(result.current).toMatchObject({ loading: true, data: 'two' })
  await act(async () => asked[2]!.answer(bad))
  // The server did answer, with a refusal, so the load has failed but is not lost.
  expect(result.current).toMatchObject({ loading: false, failed: true, lost: false, data: 'two' })

  await act(async () => result.current.reload())
  // An answer that is ok but does not fit the shape counts as failed too.
  await act(async () => asked[3]!.answer(good([])))
  expect(result.current).toMatchObject({ failed: true, data: 'two' })

  await rerender({ unit: 3 })
  expect(result.current).toMatchObject({ loading: true, failed: false, data: undefined })
  await rerender({ unit: null })
  expect(result.current).toMatchObject({ loading: false, data: undefined })
  // Unit 2 was asked once on its choice and twice by reload; null asked nothing.
  expect(asked.map(({ unit }) => unit)).toEqual([1, 2, 2, 2, 3])
})
