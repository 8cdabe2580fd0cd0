import { useEffect, useRef, type ReactNode } from 'react'
import { View, type ScrollViewInstance } from 'react-native'
import { reasonOf } from '@/server/words'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { NoData } from '@/ui/cards/NoData'
import { FormScroll } from '@/ui/forms/FormScroll'
import type { Load } from '@/ui/hooks/useLoad'
import { Loaded } from '@/ui/Loaded'
import { Loader } from '@/ui/Loader'

interface ContractProps<Data> {
  load: Load<Data>
  children: (data: Data) => ReactNode
}

/** The page about a contract. Where the server has none to show, it says why in the server's words. */
export function Contract<Data>({ load, children }: ContractProps<Data>) {
  const { data, loading, failed, reply, reload } = load
  const reason = data === undefined && reasonOf(reply)
  const refused = reason && (
    <View style={{ alignItems: 'center' }}>
      <NoData message={reason} height={320} />
      <KeldButton title="Try again" onPress={reload} />
    </View>
  )
  const isAsked = loading || failed || data !== undefined
  // The buttons below wait for a good answer, and the way to ask for one stands at the top.
  const page = useRef<ScrollViewInstance>(null)
  useEffect(() => {
    if (failed) page.current?.scrollTo({ y: 0 })
  }, [failed])
  return (
    <FormScroll ref={page} contentContainerStyle={{ gap: 16 }}>
      <Loaded load={load} refused={refused} waiting={<Loader height={{ minHeight: 300 }} />}>
        {children}
      </Loaded>
      {!isAsked && <NoData message="You have no unit yet" height={320} />}
    </FormScroll>
  )
}
