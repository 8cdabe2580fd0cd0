/*
 * Wraps the general checkout with the title, tab and terms of storage, while the caller supplies
 * the rest of the till. The function it returns runs one checkout and, if that succeeds, reloads
 * the community's storage list.
 */
import { CommunityTab } from '@/core/communityTabs'
import type { Fields, UnitRecord } from '@/core/records'
import { useAppDispatch, useAppState } from '@/core/store'
import { getStorageList } from '@/server/actions/storage'
import { showFailure } from '@/ui/hooks/useSubmit'
import { useCheckout, type Till } from '../offer/useCheckout'
import { storageTermsHtml } from './storageTermsHtml'

/** Takes a contract or its renewal to the end. The community's list of units then knows of it. */
export function useStorageCheckout(
  till: Pick<Till, 'send' | 'hasChoice' | 'booked' | 'unpaid' | 'subject' | 'onResume'>,
) {
  const dispatch = useAppDispatch()
  const { id_user } = useAppState(({ user }) => user.data)
  const checkOut = useCheckout({
    ...till,
    title: 'Storage',
    tab: CommunityTab.storage,
    // The title depends on the reply's status, and the caller's `unpaid` text goes along as the
    // message.
    tellRefusal: (reply) =>
      showFailure(reply, { title: reply.status === 'fail' ? 'Fail !' : 'Error', message: till.unpaid }),
  })
  // The reload is not awaited, so the caller is done as soon as the checkout is.
  return async (body: Fields, due: number, unit: UnitRecord | undefined) => {
    const { id_community } = body
    if (await checkOut({ body, terms: storageTermsHtml, due, unit }))
      void dispatch(getStorageList({ id_community, accessCommunityIds: [id_community], id_user }))
  }
}
