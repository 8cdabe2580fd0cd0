import { StyleSheet } from 'react-native'
import { useAppDispatch, useAppState } from '@/core/store'
import { Card } from '@/ui/cards/Card'
import { Loader } from '@/ui/Loader'
import { TryAgain } from '@/ui/TryAgain'
import { retryUnits } from './session'

/** For whoever's homes the server has not told: that is not the same as having none. */
export function MissingHomes() {
  const dispatch = useAppDispatch()
  const isLoading = useAppState(({ sessions }) => sessions.unitPrecinctLoading)
  return (
    <Card viewStyle={styles.card}>
      {isLoading ? <Loader /> : <TryAgain onPress={() => dispatch(retryUnits())} />}
    </Card>
  )
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 16, minHeight: 140, justifyContent: 'center' },
})
