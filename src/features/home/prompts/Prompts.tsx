import { Fragment, useState, type ComponentType } from 'react'
import type { Value } from '@/core/records'
import { useIsOnTop } from '@/ui/hooks/useIsOnTop'
import { useIsCovered } from '../useIsCovered'
import { AcceptTerms } from './AcceptTerms'
import * as conditions from './conditions'
import type { Facts } from './conditions'
import { LateMoveOut, MoveIn, Renewal } from './messages'
import { PopUpEventNotificationModal } from './PopUpEventNotificationModal'
import type { PromptProps } from './PromptProps'
import { TenancyContractModal } from './TenancyContractModal'
import { useFacts } from './useFacts'

/** A kind of prompt, and what tells one of its kind from the next. */
const prompt =
  <About,>(
    name: string,
    condition: (facts: Facts) => About[] | undefined,
    Body: ComponentType<PromptProps<About>>,
    idOf: (about: About) => Value = () => '',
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
  prompt(
    'announcement',
    conditions.newAnnouncements,
    PopUpEventNotificationModal,
    ({ id_announcement }) => id_announcement,
  ),
  prompt('tenancy', conditions.endingTenancies, TenancyContractModal, ({ unit }) => unit.id_property),
]

/** The first that is open. While one is undecided, those after it wait for their turn. */
function nextPrompt(facts: Facts, answered: readonly string[]) {
  for (const due of prompts) {
    const waiting = due(facts)
    const next = waiting?.find(({ key }) => !answered.includes(key))
    if (next || !waiting) return next
  }
}

/**
 * What the app asks of a resident over the dashboard, one thing after the other. It never interrupts: while
 * something else is open, the question waits.
 */
export function Prompts() {
  const isOnTop = useIsOnTop()
  const isCovered = useIsCovered()
  const [open, setOpen] = useState<string>()
  const [answered, setAnswered] = useState<readonly string[]>([])
  const next = nextPrompt(useFacts(), answered)
  if (next && !isCovered && open !== next.key) setOpen(next.key)
  if (!next || !isOnTop || open !== next.key) return null
  return <Fragment key={next.key}>{next.show(() => setAnswered([...answered, next.key]))}</Fragment>
}
