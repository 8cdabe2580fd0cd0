/*
 * Shows single matters as dialogs. Each prompt receives what it is about and a done callback;
 * those that lead to a screen go through Message, which calls done on closing, and done followed
 * by open on the button.
 */
import type { ComponentProps } from 'react'
import type { UnitRecord } from '@/core/records'
import { read } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { GeneralModal } from '@/ui/dialogs/GeneralModal'
import { go } from '@/ui/navigation/go'
import { Rented, type Lateness } from './answers'
import type { PromptProps } from './PromptProps'

type Text = Pick<
  ComponentProps<typeof GeneralModal>,
  'headerText' | 'detailText' | 'extraText' | 'buttonText' | 'cancelText'
>

/** A message whose button leads to the screen where the matter is settled. */
const Message = ({ done, open, ...text }: Text & { done: () => void; open: () => void }) => (
  <GeneralModal
    {...text}
    isVisible
    closeModal={done}
    navigateTo={() => {
      // Comes before open, so the prompt is reported as finished before navigation starts.
      done()
      open()
    }}
  />
)

export function Renewal({ about: unit, done }: PromptProps<UnitRecord>) {
  const occupancy = useAppState(({ myService }): unknown => myService.isTenant)
  // The map has text keys, hence String. A unit missing from it counts as not rented and leads to
  // OwnerRental, which is why unitToRenew waits until the occupancy is known.
  const route = read(Rented, occupancy).get(String(unit.id_property)) ? 'Rental' : 'OwnerRental'
  return (
    <Message
      headerText="Renewal Process"
      detailText="Please complete the renewal request."
      buttonText="Continue"
      cancelText="Cancel"
      done={done}
      open={() => go(route, { unit: [unit] })}
    />
  )
}

export const MoveIn = ({ done }: PromptProps) => (
  <Message
    headerText="Move-in"
    detailText="Please complete Move-in Request."
    buttonText="Move-in"
    done={done}
    open={() => go('MoveIn')}
  />
)

/** A figure that the server left out has no line. */
export function LateMoveOut({ about: { additional_days, amount }, done }: PromptProps<Lateness>) {
  // Filtering moves a lone amount up into detailText and leaves extraText undefined. The text "0"
  // is not empty, so it keeps its line.
  const [detailText, extraText] = [
    additional_days && `Late Move-out days : ${additional_days}`,
    amount && `Late Move-out Amount : ${amount} AED`,
  ].filter(Boolean)
  return (
    <Message
      headerText="Late Move-out"
      detailText={detailText}
      extraText={extraText}
      buttonText="Move-Out"
      cancelText="Cancel"
      done={done}
      open={() => go('ServiceRequest')}
    />
  )
}

/**
 * Leads to no screen, so both ways out are done.
 */
export const TryLater = ({ done }: PromptProps) => (
  <GeneralModal
    isVisible
    headerText="Something went wrong try later"
    buttonText="OK"
    closeModal={done}
    navigateTo={done}
  />
)
