import { useSyncExternalStore, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Inert } from '@/platform/Inert'
import { useBackKey } from '@/platform/useBackKey'
import { Boundary, BrokenLayer } from '../Boundary'
import { getLayers, removeLayer, subscribeToLayers } from './layers'

/** Draws the screens, and over them every sheet and pop-up in the order in which they were opened. */
export function LayerHost({ children }: { children: ReactNode }) {
  const layers = useSyncExternalStore(subscribeToLayers, getLayers, getLayers)
  useBackKey(layers.at(-1)?.onBack)
  return (
    <>
      <Inert on={layers.length > 0} style={styles.screens}>
        {children}
      </Inert>
      {layers.map(({ id, node, onBack, onGiveUp }, i) => (
        <Inert
          key={id}
          on={i < layers.length - 1}
          takesFocus
          style={StyleSheet.absoluteFill}
          pointerEvents="box-none"
        >
          <Boundary
            otherwise={(fault) => (
              <BrokenLayer
                {...fault}
                onClose={() => {
                  onBack()
                  // Some layers do not answer the back key.
                  onGiveUp?.()
                  removeLayer(id)
                }}
              />
            )}
          >
            {node}
          </Boundary>
        </Inert>
      ))}
    </>
  )
}

const styles = StyleSheet.create({ screens: { flex: 1 } })
