import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { useAppState, type Dispatch } from '@/core/store'
import { saveDashboardOrder } from '@/server/actions/storedRecord'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { WidgetOrder } from './WidgetOrder'

/** The order of the widgets as a part of another screen. */
export function CustomizeDashboard() {
  const dispatch = useDispatch<Dispatch>()
  const { id_user } = useAppState(({ user }) => user.data)
  const [order, setOrder] = useState<string>()
  const save = () => order && void dispatch(saveDashboardOrder({ id_user, order }))
  return (
    <>
      <KeldButton title="Done" active onPress={save} />
      <WidgetOrder onDrop={setOrder} />
    </>
  )
}
