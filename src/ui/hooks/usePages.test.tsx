import { act, renderHook } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import type { Fields } from '@/core/records'
import { rows, text, within } from '@/core/shapes'
import { store, type Thunk } from '@/core/store'
import type { Outcome } from '@/server/call'
import { usePages } from './usePages'

/** Answers when the test says so, in any order. */
const asked: { name: string; answer: (list: string[] | null) => void }[] = []
const load =
  ({ unit, page }: Fields): Thunk<Promise<Outcome>> =>
  () =>
    new Promise((resolve) =>
      asked.push({
        name: `${unit}/${page}`,
        answer: (list) => resolve({ ok: list !== null, reply: { data: { list } } }),
      }),
    )
const answer = (list: string[] | null, call = asked.at(-1)!) => act(async () => call.answer(list))

test('pages come one at a time, a failed one again, without repeats, and none of a former choice', async () => {
  const { result, rerender } = await renderHook(
    ({ unit }: { unit: string }) =>
      usePages(load, { unit }, { shape: within('list', rows(text)), keyOf: String }),
    {
      initialProps: { unit: 'A' },
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    },
  )
  const more = () => act(async () => result.current.more())
  const list = () => [result.current.rows.join(''), result.current.state]

  await more()
  expect(list()).toEqual(['', 'loading'])
  await answer(['a'])
  await more()
  await more()
  await answer(null)
  expect(list()).toEqual(['a', 'failed'])
  await more()
  await answer(['a', 'b'])
  expect(list()).toEqual(['ab', 'ready'])
  expect(asked.map(({ name }) => name)).toEqual(['A/1', 'A/2', 'A/2'])

  await more()
  const late = asked.at(-1)
  await act(async () => result.current.reload())
  await answer(['c'])
  await answer(['late'], late)
  expect(list()).toEqual(['c', 'ready'])

  await more()
  const former = asked.at(-1)
  await rerender({ unit: 'B' })
  expect(list()).toEqual(['', 'loading'])
  await answer(['x'], former)
  await answer(['d'])
  expect(list()).toEqual(['d', 'ready'])

  await more()
  await answer([])
  await more()
  expect(list()).toEqual(['d', 'ready'])
  expect(asked.at(-1)!.name).toBe('B/2')
})
