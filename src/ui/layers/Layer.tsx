import { useContext, useLayoutEffect, useState, type ReactNode } from 'react'
import { NavigationContext, NavigationProvider, NavigationRouteContext } from '@react-navigation/native'
import { nextLayerId, putLayer, removeLayer } from './layers'

interface LayerProps {
  onBack: () => void
  children: ReactNode
}

/** Shows its children over the screens while it is there. They still belong to the screen that holds it. */
export function Layer({ onBack, children }: LayerProps) {
  const [id] = useState(nextLayerId)
  const navigation = useContext(NavigationContext)
  const route = useContext(NavigationRouteContext)

  useLayoutEffect(() => {
    const node =
      navigation && route ? (
        <NavigationProvider navigation={navigation} route={route}>
          {children}
        </NavigationProvider>
      ) : (
        children
      )
    putLayer({ id, node, onBack })
  })
  useLayoutEffect(() => () => removeLayer(id), [id])
  return null
}
