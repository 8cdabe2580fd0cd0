import type { ComponentProps } from 'react'
import type { Fields, UnitRecord } from '@/core/records'
import { useAppState } from '@/core/store'
import { GeneralModal } from '@/ui/dialogs/GeneralModal'
import { go } from '@/ui/navigation/go'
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
      done()
      open()
    }}
  />
)

export function Renewal({ about: unit, done }: PromptProps<UnitRecord>) {
  const homes = useAppState(({ myService }) => myService.isTenant.units)
  const route = homes?.[unit.id_property]?.is_tenant === 'Y' ? 'Rental' : 'OwnerRental'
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

export const LateMoveOut = ({ about: { additional_days, amount }, done }: PromptProps<Fields>) => (
  <Message
    headerText="Late Move-out"
    detailText={`Late Move-out days : ${additional_days}`}
    extraText={`Late Move-out Amount : ${amount} AED`}
    buttonText="Move-Out"
    cancelText="Cancel"
    done={done}
    open={() => go('ServiceRequest')}
  />
)
