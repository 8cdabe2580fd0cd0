import { createContext, type ReactNode } from 'react'

interface Layer {
  id: number
  node: ReactNode
  /** What the back key does while this layer is on top. */
  onBack: () => void
  /** Tells its owner that it broke and was closed, which the back key alone may not. */
  onGiveUp?: () => void
  /** Where the screen is that it belongs to, if it has one. While that is covered it waits unseen, with all it holds. */
  screen?: 'in front' | 'covered'
}

let layers: readonly Layer[] = []
let shown = layers
let lastId = 0
const listeners = new Set<() => void>()

const show = (next: readonly Layer[]) => {
  layers = next
  shown = next.filter(({ screen }) => screen !== 'covered')
  for (const listener of listeners) listener()
}

export const nextLayerId = () => ++lastId

/** Those that lie over the screens now, the topmost last. */
export const getLayers = () => shown

export const getAllLayers = () => layers

/** The layer in which something is drawn: `ground` in the screens, none beside them. */
export const OwnLayer = createContext<number | undefined>(undefined)
export const ground = 0

/** Says yes from the moment that another layer is opened, before that one is drawn. */
export const isBeneathLayer = (own?: number) => own !== undefined && own !== (shown.at(-1)?.id ?? ground)

export function subscribeToLayers(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** Puts a layer in its place, which is above all that were opened before it. */
export const putLayer = (layer: Layer) =>
  show([...layers.filter(({ id }) => id !== layer.id), layer].sort((a, b) => a.id - b.id))

export const removeLayer = (id: number) => show(layers.filter((layer) => layer.id !== id))

/**
 * Opens a layer that belongs to no screen and so outlives them all.
 * It gets its own `close`, which settles the promise with what the user answered.
 */
export const openLayer = <Answer = void>(
  render: (close: (answer: Answer) => void) => ReactNode,
  dismissed: Answer,
) =>
  new Promise<Answer>((resolve) => {
    const id = nextLayerId()
    const close = (answer: Answer) => {
      removeLayer(id)
      resolve(answer)
    }
    putLayer({ id, node: render(close), onBack: () => close(dismissed) })
  })
