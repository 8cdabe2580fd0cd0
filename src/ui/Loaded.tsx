import type { ReactNode } from 'react'
import type { Load } from './hooks/useLoad'
import { Loader } from './Loader'
import { TryAgain } from './TryAgain'

interface LoadedProps<Data> {
  load: Load<Data>
  /** Stands for what the server refused to give: some lists are refused when they are empty. */
  refused?: ReactNode
  /** Holds the place until the first answer. */
  waiting?: ReactNode
  children: (data: Data) => ReactNode
}

/** What was loaded, else that it is on its way, else a way to ask again. */
export function Loaded<Data>({
  load,
  refused,
  waiting = <Loader height={160} />,
  children,
}: LoadedProps<Data>) {
  const { data, loading, failed, lost, reload } = load
  if (failed && !loading && !lost && refused) return refused
  return (
    <>
      {failed && !loading && <TryAgain onPress={reload} />}
      {data === undefined ? loading && waiting : children(data)}
    </>
  )
}
