/*
 * Wraps the pay button and places a guide beside it, using the button's measured height in the
 * window. The guide stays hidden until the first measurement, because top starts at 0 and each
 * measurement makes it at least 1.
 */
import { useRef, useState, type ComponentRef, type ReactNode } from 'react'
import { View } from 'react-native'
import { GuideMark } from '@/ui/guide/GuideMark'

const markSize = 180
const nothing = () => undefined

/** Explains the button inside it to whoever pays for the first time. */
export function PayBillsMark({ children }: { children: ReactNode }) {
  const place = useRef<ComponentRef<typeof View>>(null)
  const [top, setTop] = useState(0)
  // The mark starts 75 above the button: at y 300.6 top becomes 225, and at y 40 the floor of 1
  // applies, which still counts as visible.
  const measure = () => place.current?.measureInWindow((_x, y) => setTop(Math.max(Math.trunc(y) - 75, 1)))
  return (
    <View ref={place} onLayout={measure}>
      {children}
      <GuideMark
        name="paybills"
        title=" Pay your Bills"
        description="Pay all your outstanding unit fees at once, or select specific invoices for payment."
        visible={top > 0}
        markSize={markSize}
        top={top}
        left="50%"
        onButtonPress={nothing}
        onMarkPress={nothing}
      />
    </View>
  )
}
