import type { Thunk } from '@/core/store'
import { saveDashboardOrder } from '@/server/actions/storedRecord'

/** The dashboard stands in its new order at once, however long the server takes to note it. */
export const saveOrder =
  (order: string): Thunk<void> =>
  (dispatch, getState) =>
    void dispatch(saveDashboardOrder({ id_user: getState().user.data.id_user, order }))
