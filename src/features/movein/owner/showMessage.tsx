import { GeneralModal } from '@/ui/dialogs/GeneralModal'
import { openLayer } from '@/ui/layers/layers'

/** A short letter with one button. Tells whether that was pressed. */
export const showMessage = (name: string, message: string, title: string) =>
  openLayer<boolean>(
    (close) => (
      <GeneralModal
        isVisible
        headerText={`Dear ${name || 'user'},`}
        detailText={message}
        buttonText={title}
        navigateTo={() => close(true)}
        closeModal={() => close(false)}
      />
    ),
    false,
  )
