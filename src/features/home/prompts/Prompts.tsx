import { useEffect, useState, type ComponentType } from 'react'
import type { Id } from '@/core/shapes'
import { useIsOnTop } from '@/ui/hooks/useIsOnTop'
import { later } from '@/ui/later'
import { LayerBoundary } from '@/ui/layers/LayerBoundary'
import { useIsCovered } from '../useIsCovered'
import * as conditions from './conditions'
import type { Facts } from './conditions'
import { LateMoveOut, MoveIn, Renewal, TryLater } from './messages'
import type { PromptProps } from './PromptProps'
import { useFacts } from './useFacts'

// These bring a calendar or the reader of markup with them, and on most days none of them is due.
const AcceptTerms = later(() => import('./AcceptTerms'))
const PopUpEventNotificationModal = later(() => import('./PopUpEventNotificationModal'))
const TenancyContractModal = later(() => import('./TenancyContractModal'))

/** A kind of prompt, and what tells one of its kind from the next. */
const prompt =
  <About,>(
    name: string,
    condition: (facts: Facts) => About[] | undefined,
    Body: ComponentType<PromptProps<About>>,
    idOf: (about: About) => Id | undefined = () => '',
  ) =>
  (facts: Facts) =>
    condition(facts)?.map((about) => ({
      key: `${name} ${idOf(about)}`,
      show: (done: () => void) => <Body about={about} done={done} />,
    }))

/** In the order in which they are asked. */
const prompts = [
  prompt('terms', conditions.termsToAccept, AcceptTerms),
  prompt('renewal', conditions.unitToRenew, Renewal),
  prompt('move in', conditions.moveInToComplete, MoveIn),
  prompt('late move-out', conditions.lateMoveOut, LateMoveOut),
  prompt('try later', conditions.blankLateness, TryLater),
  prompt(
    'announcement',
    conditions.newAnnouncements,
    PopUpEventNotificationModal,
    ({ id_announcement }) => id_announcement,
  ),
  prompt('tenancy', conditions.endingTenancies, TenancyContractModal, ({ unit }) => unit.id_property),
]

/** The prompts still to be answered, and whether one that is not decided yet could come before the first. */
function queueOf(facts: Facts, answered: readonly string[]) {
  const kinds = prompts.map((due) => due(facts)?.filter(({ key }) => !answered.includes(key)))
  const queue = kinds.flatMap((kind) => kind ?? [])
  const first = kinds.findIndex((kind) => kind?.length)
  return { queue, isEarly: first > 0 && kinds.slice(0, first).includes(undefined) }
}

/** For so many milliseconds a prompt leaves its turn to those whose answer is still on its way. */
const patience = 1500

/** True while it is too early, but not for long: a call that hangs holds nobody back. */
function useWaiting(isEarly: boolean) {
  const [hasWaited, setHasWaited] = useState(false)
  useEffect(() => {
    if (!isEarly) return
    const timer = setTimeout(() => setHasWaited(true), patience)
    return () => clearTimeout(timer)
  }, [isEarly])
  return isEarly && !hasWaited
}

/**
 * What the app asks of a resident over the dashboard, one thing after the other. It never interrupts: while
 * something else is open, the question waits.
 */
export function Prompts() {
  const isOnTop = useIsOnTop()
  const isCovered = useIsCovered()
  const [answered, setAnswered] = useState<readonly string[]>([])
  const { queue, isEarly } = queueOf(useFacts(), answered)
  const isWaiting = useWaiting(isEarly)

  // The one that is open stays until it is answered, whatever a late answer or a notification does to the queue.
  const [open, setOpen] = useState<(typeof queue)[number]>()
  if (!open && queue[0] && isOnTop && !isWaiting && !isCovered) setOpen(queue[0])
  if (!open) return null

  const done = () => {
    setAnswered((keys) => [...keys, open.key])
    setOpen((shown) => (shown === open ? undefined : shown))
  }
  return (
    <LayerBoundary key={open.key} onClose={done}>
      {open.show(done)}
    </LayerBoundary>
  )
}
