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
import { ScrollView, View, type ScrollViewProps, type Text } from 'react-native'
import { useIsOnTop } from '../hooks/useIsOnTop'

type Scroll = ComponentRef<typeof ScrollView>
type Message = ComponentRef<typeof Text>

/** A message stands under its field, which is to be seen with it. */
const roomAbove = 180

const Messages = createContext<Set<Message> | null>(null)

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
  const ref = useRef<Message>(null)
  useLayoutEffect(() => {
    const message = ref.current
    if (!message) return
    messages?.add(message)
    return () => void messages?.delete(message)
  }, [messages])
  return ref
}

/** Stands for the message in something that shows its fault by a red border alone. */
export const FaultMark = () => (
  <View ref={useFaultRef()} collapsable={false} style={{ position: 'absolute', bottom: 0 }} />
)

async function scrollToFirst(scroll: Scroll | null, messages: Set<Message>) {
  const content = scroll?.getInnerViewRef()
  if (!content || messages.size === 0) return
  const topOf = (message: Message) =>
    new Promise<number>((found) => message.measureLayout(content, (_, y) => found(y)))
  const first = Math.min(...(await Promise.all([...messages].map(topOf))))
  scroll?.scrollTo({ y: Math.max(first - roomAbove, 0) })
}

/** Scrolls fields, on a page or in a sheet, and knows where their faults are. */
export function FieldScroll({ ref, ...page }: ScrollViewProps & { ref?: Ref<Scroll> }) {
  const scroll = useRef<Scroll>(null)
  const [messages] = useState(() => new Set<Message>())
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
