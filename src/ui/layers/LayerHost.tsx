import { useSyncExternalStore, type ReactNode } from 'react'
import { Platform, StyleSheet } from 'react-native'
import { Inert } from '@/platform/Inert'
import { useBackKey } from '@/platform/useBackKey'
import { Boundary, BrokenLayer } from '../Boundary'
import { getAllLayers, ground, OwnLayer, removeLayer, subscribeToLayers } from './layers'

/** Draws the screens, and over them every sheet and pop-up in the order in which they were opened. */
export function LayerHost({ children }: { children: ReactNode }) {
  const layers = useSyncExternalStore(subscribeToLayers, getAllLayers, getAllLayers)
  const top = layers.filter(({ screen }) => screen !== 'covered').at(-1)
  useBackKey(top?.onBack)
  return (
    <>
      <Inert on={top !== undefined} style={styles.screens}>
        <OwnLayer value={ground}>{children}</OwnLayer>
      </Inert>
      {layers.map(({ id, node, onBack, onGiveUp, screen }) => (
        <Inert
          key={id}
          on={id !== top?.id}
          takesFocus={screen !== 'covered'}
          style={[StyleSheet.absoluteFill, screen === 'covered' && styles.unseen]}
          pointerEvents={screen === 'covered' ? 'none' : 'box-none'}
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
            <OwnLayer value={id}>{node}</OwnLayer>
          </Boundary>
        </Inert>
      ))}
    </>
  )
}

const styles = StyleSheet.create({
  screens: { flex: 1 },
  // Not `display: none`, by which a phone would forget how far the sheet was scrolled.
  unseen: Platform.select({ web: { visibility: 'hidden' } as object, default: { opacity: 0 } }),
})
