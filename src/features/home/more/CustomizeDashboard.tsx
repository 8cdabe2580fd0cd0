import { useState } from 'react'
import { useDispatch } from 'react-redux'
import type { Dispatch } from '@/core/store'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { saveOrder } from './saveOrder'
import { WidgetOrder } from './WidgetOrder'

/** The order of the widgets as a part of another screen. */
export function CustomizeDashboard() {
  const dispatch = useDispatch<Dispatch>()
  const [order, setOrder] = useState<string>()
  const save = () => order && dispatch(saveOrder(order))
  return (
    <>
      <KeldButton title="Done" active onPress={save} />
      <WidgetOrder onDrop={setOrder} />
    </>
  )
}
