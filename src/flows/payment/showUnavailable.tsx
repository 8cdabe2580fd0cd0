import { settings } from '@/core/settings'
import type { Id } from '@/core/shapes'
import { openLayer } from '@/ui/layers/layers'
import { PayNowFailureModal } from './PayNowFailureModal'

const { 33: office33, 34: office34 } = settings.paymentOffices

const closed =
  'The online payment service is currently unavailable. We are working on resolving the issue, check back again soon. For any urgent payment matters'

/** Two communities have an office that takes payment questions; the others have their manager. */
const helpers: Record<string, string> = {
  33: `, please email us at ${office33.mail}. Alternatively you may visit your community OA Manager/Office.`,
  34: `, please email us at ${office34.mail} or call us at ${office34.phones}. Alternatively you may visit your community OA Manager/Office`,
}

/** Says that a community takes no payments online now, and who helps. Resolves once it was closed. */
export const showUnavailable = (id_community: Id = '') =>
  openLayer<void>(
    (close) => (
      <PayNowFailureModal
        isVisible
        closeModal={close}
        ErrorTitle="Service Unavailable"
        ErrorMessage={closed + (helpers[id_community] ?? ' please contact your community OA Manager/Office')}
      />
    ),
    undefined,
  )
