import { isTenant } from '@/core/roles'
import { useAppState } from '@/core/store'

/** Tenants have no bills of the community to pay, so no stack holds that screen for them. */
export const useWithoutBills = () =>
  useAppState(({ user }) => isTenant(user.data)) ? (['Bills'] as const) : []
