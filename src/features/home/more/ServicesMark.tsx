import { useRef, useState, type ComponentRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { GuideMark } from '@/ui/guide/GuideMark'

const markSize = 180

/** Shows newcomers where help is. It measures the row that it lies in, which the phone's size and font move. */
export function ServicesMark() {
  const row = useRef<ComponentRef<typeof View>>(null)
  const [top, setTop] = useState(0)
  const measure = () =>
    row.current?.measureInWindow((_x, y, _width, height) => setTop(Math.trunc(y + (height - markSize) / 2)))
  return (
    <View ref={row} onLayout={measure} style={[StyleSheet.absoluteFill, styles.row]}>
      {top > 0 && (
        <GuideMark
          name="sr"
          title="Request a Service"
          description="Complete the form with your request so we can help you!"
          visible
          markSize={markSize}
          top={top}
          left={15}
          onButtonPress={() => undefined}
          onMarkPress={() => undefined}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({ row: { pointerEvents: 'none' } })
