import {
  createContext,
  use,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type ComponentRef,
  type Ref,
} from 'react'
import { ScrollView, View, type HostInstance, type ScrollViewProps, type Text } from 'react-native'
import { moveReaderTo } from '@/platform/moveReaderTo'
import { useIsOnTop } from '../hooks/useIsOnTop'
import { OwnButton } from '../Touch'

type Scroll = ComponentRef<typeof ScrollView>
type Message = ComponentRef<typeof Text>
/** Each with what a screen reader finds there: the button that holds it, or itself. */
type Faults = Map<Message, () => HostInstance>

/** A message stands under its field, which is to be seen with it. */
const roomAbove = 180

const Messages = createContext<Faults | null>(null)

/** Those of the screen in front, in the order in which they came: the last one lies over the others. */
const pages = new Set<() => void>()

/** Brings the topmost fault of the form in front into view, once the messages that are due have been drawn. */
export function showFirstFault() {
  const reveal = [...pages].at(-1)
  if (reveal) requestAnimationFrame(reveal)
}

/** The ref of a message that says what is wrong. */
export function useFaultRef() {
  const messages = use(Messages)
  const button = use(OwnButton)
  const ref = useRef<Message>(null)
  useLayoutEffect(() => {
    const message = ref.current
    if (!message) return
    messages?.set(message, () => button?.current ?? message)
    return () => void messages?.delete(message)
  }, [messages, button])
  return ref
}

/** Stands for the message in something that shows its fault by a red border alone. */
export const FaultMark = () => (
  <View ref={useFaultRef()} collapsable={false} style={{ position: 'absolute', bottom: 0 }} />
)

async function scrollToFirst(scroll: Scroll | null, messages: Faults) {
  const content = scroll?.getInnerViewRef()
  if (!content || messages.size === 0) return
  const placeOf = ([message, heard]: [Message, () => HostInstance]) =>
    new Promise<{ top: number; heard: () => HostInstance }>((found) =>
      message.measureLayout(content, (_, top) => found({ top, heard })),
    )
  const places = await Promise.all([...messages].map(placeOf))
  const first = places.reduce((one, other) => (other.top < one.top ? other : one))
  scroll?.scrollTo({ y: Math.max(first.top - roomAbove, 0) })
  moveReaderTo(first.heard())
}

/** Scrolls fields, on a page or in a sheet, and knows where their faults are. */
export function FieldScroll({ ref, ...page }: ScrollViewProps & { ref?: Ref<Scroll> }) {
  const scroll = useRef<Scroll>(null)
  const [messages] = useState((): Faults => new Map())
  useImperativeHandle(ref, () => scroll.current!)
  const isOnTop = useIsOnTop()
  useEffect(() => {
    if (!isOnTop) return
    const reveal = () => void scrollToFirst(scroll.current, messages)
    pages.add(reveal)
    return () => void pages.delete(reveal)
  }, [messages, isOnTop])
  return (
    <Messages value={messages}>
      <ScrollView ref={scroll} keyboardShouldPersistTaps="handled" {...page} />
    </Messages>
  )
}
