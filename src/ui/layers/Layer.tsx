import {
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useState,
  type ReactNode,
} from 'react'
import { NavigationContext, NavigationProvider, NavigationRouteContext } from '@react-navigation/native'
import { useIsOnTop } from '../hooks/useIsOnTop'
import { nextLayerId, putLayer, removeLayer } from './layers'

interface LayerProps {
  onBack: () => void
  children: ReactNode
}

/** Closes whatever holds the layers in here. */
export const CloseOwner = createContext<() => void>(() => undefined)

/** Shows its children over the screens. They still belong to the screen that holds it, and come and go with that. */
export function Layer({ onBack, children }: LayerProps) {
  const [id] = useState(nextLayerId)
  const navigation = useContext(NavigationContext)
  const route = useContext(NavigationRouteContext)
  const isOnTop = useIsOnTop()

  // Still here after it broke and was closed: it does not answer the back key, and its owner would wait for ever.
  const [isGivenUp, setIsGivenUp] = useState(false)
  const closeOwner = useContext(CloseOwner)
  const tellOwner = useEffectEvent(() => closeOwner())
  useEffect(() => {
    if (isGivenUp) tellOwner()
  }, [isGivenUp])

  useLayoutEffect(() => {
    const node =
      navigation && route ? (
        <NavigationProvider navigation={navigation} route={route}>
          {children}
        </NavigationProvider>
      ) : (
        children
      )
    const screen = navigation && (isOnTop ? 'in front' : 'covered')
    putLayer({ id, node, onBack, screen, onGiveUp: () => setIsGivenUp(true) })
  })
  useLayoutEffect(() => () => removeLayer(id), [id])
  return null
}
