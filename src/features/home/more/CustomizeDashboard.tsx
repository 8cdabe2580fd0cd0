import { useState } from 'react'
import { useAppDispatch } from '@/core/store'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { saveOrder } from './saveOrder'
import { WidgetOrder } from './WidgetOrder'

/** The order of the widgets as a part of another screen. */
export function CustomizeDashboard() {
  const dispatch = useAppDispatch()
  const [order, setOrder] = useState<string>()
  const save = () => order && dispatch(saveOrder(order))
  return (
    <>
      <KeldButton title="Done" active onPress={save} />
      <WidgetOrder onDrop={setOrder} />
    </>
  )
}
