import { sameId } from '@/core/records'
import { useAppState } from '@/core/store'

const tenant = 4

/** Tenants have no bills of the community to pay, so no stack holds that screen for them. */
export const useWithoutBills = () =>
  useAppState(({ user }) => sameId(user.data.id_role, tenant)) ? (['Bills'] as const) : []
