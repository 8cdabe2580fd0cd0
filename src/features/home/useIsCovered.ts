import { useSyncExternalStore } from 'react'
import { getLayers, subscribeToLayers } from '@/ui/layers/layers'

const isCovered = () => getLayers().length > 0

/** True while a sheet or a message lies over the screens. */
export const useIsCovered = () => useSyncExternalStore(subscribeToLayers, isCovered, isCovered)
