/*
 * Runs usePages against a thunk whose pages the test answers by hand, and looks at the joined rows
 * and the state after each step. Questions gather in `asked` under names such as "A/2", for unit A
 * and page 2. That list is shared by all tests, so openList empties it before it mounts the hook.
 */
import { act, renderHook } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import type { Fields } from '@/core/records'
import { rows, text, within } from '@/core/shapes'
import { store, type Thunk } from '@/core/store'
import type { Outcome } from '@/server/call'
import { usePages } from './usePages'

/**
 * An array is a page of rows, "refused" a reply with a fail status, and null a reply that is not
 * ok and holds no list.
 */
type Answer = string[] | 'refused' | null

/** Answers when the test says so, in any order. */
const asked: { name: string; answer: (list: Answer) => void }[] = []
const load =
  ({ unit, page }: Fields): Thunk<Promise<Outcome>> =>
  () =>
    new Promise((resolve) =>
      asked.push({
        name: `${unit}/${page}`,
        answer: (list) =>
          resolve(
            list === 'refused'
              ? { ok: false, reply: { status: 'fail' } }
              : { ok: list !== null, reply: { data: { list } } },
          ),
      }),
    )
/**
 * The default is looked up at each call, so it is the newest question unless an earlier one is
 * passed.
 */
const answer = (list: Answer, call = asked.at(-1)!) => act(async () => call.answer(list))

async function openList() {
  asked.length = 0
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
  return { result, rerender, more, list }
}

test('pages come one at a time, a failed one again, without repeats, and none of a former choice', async () => {
  const { result, rerender, more, list } = await openList()

  // The first page is still under way, so this asks nothing.
  await more()
  expect(list()).toEqual(['', 'loading'])
  await answer(['a'])
  await more()
  await more()
  await answer(null)
  expect(list()).toEqual(['a', 'failed'])
  // The failed page left its number as the next one, so page 2 is asked again; its repeated "a" is
  // dropped.
  await more()
  await answer(['a', 'b'])
  expect(list()).toEqual(['ab', 'ready'])
  expect(asked.map(({ name }) => name)).toEqual(['A/1', 'A/2', 'A/2'])

  await more()
  const late = asked.at(-1)
  // Reload puts a new question in place of page 3, whose late answer then matches nothing and is
  // ignored.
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
  // The empty page left no next page, so the last question remains B/2.
  await more()
  expect(list()).toEqual(['d', 'ready'])
  expect(asked.at(-1)!.name).toBe('B/2')
})

// The refusal leaves no next page either, so `more` asks nothing and the count stays at one.
test('a refused first page is an empty list', async () => {
  const { more, list } = await openList()
  await answer('refused')
  await more()
  expect([...list(), asked.length]).toEqual(['', 'ready', 1])
})

test('a reload that was handed out for a former choice reloads the present one', async () => {
  const { result, rerender, list } = await openList()
  const { reload } = result.current
  await rerender({ unit: 'B' })
  // The old function hands an updater to the state, which by now holds unit B, so page 1 of B is
  // asked a second time.
  await act(async () => reload())
  expect(asked.at(-1)!.name).toBe('B/1')
  await answer(['b'])
  expect(list()).toEqual(['b', 'ready'])
})

// Both answers leave the list dry, but a refusal keeps page 2 as the next, while a page of mere
// repeats moves on to 3.
test.each<[Answer, string]>([
  ['refused', 'A/2'],
  [['a'], 'A/3'],
])('a further page answered with %j is no error and not the end', async (page, next) => {
  const { more, list } = await openList()
  await answer(['a'])
  await more()
  await answer(page)
  expect([...list(), asked.length]).toEqual(['a', 'dry', 2])
  await more()
  expect(asked.at(-1)!.name).toBe(next)
  await answer(['b'])
  expect(list()).toEqual(['ab', 'ready'])
})
