import { ActionTypes, typesOf, type ActionName, type Family } from '../actionTypes'
import type { ErrorRecord, Value } from '../records'

export interface Action {
  type: string
  payload?: Value
}

type Ending = 'START' | 'SUCCESS' | 'FAIL'
type State = Record<string, Value>
type Case = (slice: State, payload: Value, type: string) => State

interface RowOptions {
  /** What a success keeps: the answer's `data` (default), the whole answer, or something inside it. */
  from?: 'reply' | ((payload: Value) => Value)
  /** How `data` is kept: a record of its entries (default), the value itself, or a list, where anything else is a failure. */
  as?: 'spread' | 'as is' | 'list'
  /** Rows that arrive page by page: which start empties the list, and which success replaces it. */
  pages?: { clears?: (marker: Value) => boolean; replaces?: (payload: Value) => boolean }
  /** Where the failure's message lies. */
  says?: 'msg' | 'message' | ((payload: Value) => Value)
  /** The error's status is the server's own word, not true. */
  serverStatus?: true
  /** The error record tells the server's verdict after a success too. */
  verdict?: true
  /** The error is the bare message. */
  bare?: true
  /** The fields exist only once they were written. */
  absent?: true
  /** What the data becomes at a start, or at a failure. */
  startsWith?: Value
  failsWith?: Value
  /** A start leaves the last error in place. */
  keepsError?: true
  /** The ends that write the action's type into `type`, or into the field named. */
  marks?: readonly Ending[]
  marksIn?: string
  /** What an end does beyond all this. */
  start?: Case
  success?: Case
  fail?: Case
}

/** A request's family, its loading flag, its data and its error. */
export type Row = readonly [
  family: Family,
  loading: string,
  data: string | null,
  error: string | null,
  options?: RowOptions,
]
type Rows = readonly Row[]

export const noError: ErrorRecord = Object.freeze({ status: false, message: '' })
export const reply = { from: 'reply' } as const
/** For answers that are themselves the data, or the message. */
export const whole = (payload: Value) => payload

/** A run of rows, checked where it stands. */
export const rows = <const R extends Rows>(table: R) => table

type Merged<R extends Row, O> = readonly [R[0], R[1], R[2], R[3], R[4] extends object ? O & R[4] : O]

/** Options that a run of rows has in common; a row's own ones win. */
export const each = <const O extends RowOptions, const R extends Rows>(options: O, table: R) =>
  table.map(([family, loading, data, error, own]) => [
    family,
    loading,
    data,
    error,
    { ...options, ...own },
  ]) as {
    [I in keyof R]: Merged<R[I], O>
  }

type AbsentRow = readonly [Family, string, string | null, string | null, { absent: true }]
type RowFields<R extends Row> = { [X in R as X[1]]: boolean } & { [X in R as NonNullable<X[2]>]: unknown } & {
  [X in R as NonNullable<X[3]>]: X[4] extends { bare: true } ? ErrorRecord | string : ErrorRecord
}
type AllFields<R extends Row> = RowFields<Exclude<R, AbsentRow>> & Partial<RowFields<Extract<R, AbsentRow>>>
/** The fields of the rows, and the slice's own, which may name a row's field to give it a type or a first value. */
type SliceState<R extends Rows, Own> = Omit<AllFields<R[number]>, keyof Own> & Own

interface Reducer<S> {
  (slice: S | undefined, action: Action): S
  /** Loading flags and errors: they speak of this run of the app only. */
  passing: readonly string[]
}

/** An error record, or what stands for one, as a failure or a verdict leaves it. */
function errorOf(payload: Value, { says = 'msg', serverStatus, verdict, bare }: RowOptions) {
  const message = typeof says === 'function' ? says(payload) : payload?.[says]
  return bare ? message : { status: serverStatus || verdict ? payload?.status : true, message }
}

/** What a success keeps, or nothing when a list was expected and none came. */
function kept(held: Value, payload: Value, { from, as = 'spread', pages }: RowOptions) {
  if (from === 'reply' && as !== 'list') return { value: payload }
  const value = typeof from === 'function' ? from(payload) : from ? payload : payload?.data
  if (as === 'as is') return { value }
  if (as === 'spread' && !pages) return { value: { ...value } }
  if (!Array.isArray(value)) return undefined
  return { value: pages && !pages.replaces?.(payload) ? [...held, ...value] : [...value] }
}

function casesOf([family, loading, data, error, options = {}]: Row): [string, Case][] {
  const mark = (end: Ending, type: string) =>
    options.marks?.includes(end) ? { [options.marksIn ?? 'type']: type } : undefined

  const start: Case = (slice, payload, type) => ({
    [loading]: true,
    ...(error && !options.keepsError && { [error]: options.absent ? undefined : noError }),
    ...(data && 'startsWith' in options && { [data]: options.startsWith }),
    ...(data && options.pages?.clears?.(payload) && { [data]: [] }),
    ...mark('START', type),
    ...options.start?.(slice, payload, type),
  })
  const fail: Case = (slice, payload, type) => ({
    [loading]: false,
    ...(error && { [error]: errorOf(payload, options) }),
    ...(data && 'failsWith' in options && { [data]: options.failsWith }),
    ...mark('FAIL', type),
    ...options.fail?.(slice, payload, type),
  })
  const success: Case = (slice, payload, type) => {
    const news = kept(data && slice[data], payload, options)
    if (!news) return fail(slice, payload, type)
    return {
      [loading]: false,
      ...(data && { [data]: news.value }),
      ...(error && options.verdict && { [error]: errorOf(payload, options) }),
      ...mark('SUCCESS', type),
      ...options.success?.(slice, payload, type),
    }
  }
  const types = typesOf(family)
  return [
    [types.START, start],
    [types.SUCCESS, success],
    [types.FAIL, fail],
  ]
}

const firstFields = ([, loading, data, error, options]: Row) => ({
  [loading]: false,
  ...(data && { [data]: options?.as === 'list' || options?.pages ? [] : {} }),
  ...(error && { [error]: noError }),
})

/**
 * A reducer from a table: one row for each request, the slice's own fields, and the few local actions.
 * An action that it does not know returns the very same record.
 */
export function slice<const R extends Rows, Own extends object>(
  table: R,
  own: Own,
  local: {
    [Name in ActionName]?: (
      slice: SliceState<R, Own>,
      payload: Value,
      type: string,
    ) => { [F in keyof SliceState<R, Own>]?: SliceState<R, Own>[F] }
  } = {},
): Reducer<SliceState<R, Own>> {
  const first: SliceState<R, Own> = Object.assign(
    {},
    ...table.filter((row) => !row[4]?.absent).map(firstFields),
    own,
  )
  const cases = new Map<string, Case>(table.flatMap(casesOf))
  for (const [name, run] of Object.entries(local))
    cases.set(ActionTypes[name as ActionName], run as unknown as Case)

  const reducer = (state = first, { type, payload }: Action) => {
    const run = cases.get(type)
    return run ? { ...state, ...run(state, payload, type) } : state
  }
  return Object.assign(reducer, {
    passing: table.flatMap(([, loading, , error]) => [loading, error ?? loading]),
  })
}
