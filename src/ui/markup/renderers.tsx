import { useRef, useState } from 'react'
import { ScrollView, StyleSheet, View, type ScrollViewInstance } from 'react-native'
import { useContentWidth, type CustomBlockRenderer } from '@native-html/render'
import { Image } from 'expo-image'
import type { Piece } from './Piece'

/** A grid fills its box, and is moved sideways where its columns need more. It opens at its first column. */
const Grid: CustomBlockRenderer = ({ TDefaultRenderer, style: { minWidth, ...style }, ...props }) => {
  const frame = useRef<ScrollViewInstance>(null)
  const isRtl = (props.tnode.domNode as Piece).look.writingDirection === 'rtl'
  return (
    <ScrollView
      ref={frame}
      horizontal
      // Else Android gives the drag to a grid around this one.
      nestedScrollEnabled
      persistentScrollbar
      onContentSizeChange={() => isRtl && frame.current?.scrollToEnd({ animated: false })}
      style={styles.frame}
      contentContainerStyle={[styles.full, { minWidth }]}
    >
      <TDefaultRenderer {...props} style={[style, styles.full]} />
    </ScrollView>
  )
}

/** A picture is as wide as it asks to be, up to its box. Where it can't be had, its description stands. */
const Picture: CustomBlockRenderer = ({ TDefaultRenderer, ...props }) => {
  const { address, label, width, height } = (props.tnode.domNode as Piece).picture!
  const [natural, setNatural] = useState<{ width: number; height: number }>()
  const [failed, setFailed] = useState<string>()
  const screenWidth = useContentWidth()
  if (failed === address) return <TDefaultRenderer {...props} />

  const shape = width && height ? { width, height } : natural
  const aspectRatio = shape?.width && shape.height ? Math.max(shape.width / shape.height, 0.1) : 2
  // In points: an item of a list is only as wide as what it holds, and a share of that would be nothing.
  const wanted = width ?? (height ? height * aspectRatio : natural?.width) ?? screenWidth
  return (
    <View style={[props.style, styles.picture, { width: wanted }]}>
      <Image
        source={{ uri: address }}
        accessibilityLabel={label}
        contentFit="contain"
        onLoad={({ source }) => setNatural(source)}
        onError={() => setFailed(address)}
        style={[styles.full, { aspectRatio }]}
      />
    </View>
  )
}

export const renderers = { table: Grid, figure: Picture }

const styles = StyleSheet.create({
  frame: { flexGrow: 0 },
  full: { width: '100%' },
  picture: { maxWidth: '100%', alignSelf: 'center' },
})
