/*
 * Tells the shared checkout how to send a class booking, for packages and rentals alike, and what
 * to say when it succeeds or fails.
 */
import { CommunityTab } from '@/core/communityTabs'
import { readAnswer, text, within } from '@/core/shapes'
import { classAdd } from '@/server/actions/bookings'
import { showFailure } from '@/ui/hooks/useSubmit'
import type { Till } from '../offer/useCheckout'

const unpaid = 'Payment failed'

export const classTill: Till = {
  send: classAdd,
  title: 'Class',
  tab: CommunityTab.classes,
  isWrapped: true,
  hidesAmount: true,
  booked: 'Class booked successfully',
  unpaid,
  // Only the title depends on the reply's status; the message stays the same.
  tellRefusal: (reply) =>
    showFailure(reply, {
      title: readAnswer(within('status', text), reply) === 'fail' ? 'fail' : 'Error',
      message: unpaid,
    }),
}
