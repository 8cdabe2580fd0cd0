/*
 * Loads the renewal offer for one home and hands it to `Answer`. The home is the first one named
 * in the route, or else the currently selected one, and its id drives the request.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import type { UnitRecord } from '@/core/records'
import { useAppDispatch, useAppState } from '@/core/store'
import { getRental } from '@/server/actions/rental'
import { selectUnits } from '@/server/session/choose'
import { granted } from '@/server/words'
import { useLoad } from '@/ui/hooks/useLoad'
import { useKeptSelection } from '@/ui/hooks/useSelection'
import { useParams } from '@/ui/navigation/useParams'
import { TopBar } from '@/ui/TopBar'
import { Contract } from '../Contract'
import { Answer } from './Answer'
import { Offer } from './offer'

const Offered = granted(Offer)

/** A tenant answers the notice that the contract is due for renewal. */
export default function Rental() {
  const { title = 'Rent Renewal', unit: named } = useParams<{ title: string; unit: UnitRecord[] }>()
  const dispatch = useAppDispatch()
  const { id_user, id_role } = useAppState(({ user }) => user.data)
  const { unit: current } = useKeptSelection()
  // An empty list of named homes falls back to the current one too.
  const unit = named?.[0] ?? current

  // The app follows the tenant to the home that is due.
  useEffect(() => {
    // The route's homes become the app's selection; without any, the selection is left as it is.
    if (named?.length) dispatch(selectUnits(named))
  }, [dispatch, named])

  // Sent both as the unit and as the required one. Without a home, null takes the place of the
  // whole query.
  const id_unit = unit?.id_property
  const load = useLoad(
    getRental,
    unit ? { id_unit, id_user, id_role, default_unit_id: 'all', requiredUnit: id_unit } : null,
    Offered,
  )
  return (
    <View style={styles.screen}>
      <TopBar title={title} />
      <Contract load={load}>{(offer) => unit && <Answer offer={offer} unit={unit} load={load} />}</Contract>
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1 } })
