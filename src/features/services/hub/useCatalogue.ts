/*
 * Gathers what the current unit can ask for and opens the form for a chosen service. Separate
 * loads bring the catalogue, the pet count and the tenancy; the last two narrow what is listed or
 * may be opened. `open` checks the pet limit first and then dispatches `openForm`, which may have
 * to wait for the occupancy before it can choose a form.
 */
import { useState } from 'react'
import { sameId } from '@/core/records'
import { ofReply, pairs, part, present, read, rows, text, within } from '@/core/shapes'
import { useAppDispatch, useAppState, type Thunk } from '@/core/store'
import { tenancyContractEx } from '@/server/actions/moving'
import { nocSaleChargeDetails } from '@/server/actions/noc'
import { petValidationAction, serviceRequestCategoryAction } from '@/server/actions/services'
import { showResult } from '@/ui/dialogs/showResult'
import { reloadAll, useLoad } from '@/ui/hooks/useLoad'
import { useSelection } from '@/ui/hooks/useSelection'
import { go } from '@/ui/navigation/go'
import { formOf, isLimited, isOffered, isRenewal, Service } from './services'
import { waitForOccupancy } from './waitForOccupancy'

/** Once a unit has all the pets that it may have, their count comes as a refusal. */
const PetCount = ofReply(part({ status: text, message: text }))
const Tenancy = ofReply(part({ status: text, data: part({ tenantexpiry: present }) }))
const Occupancy = within('units', pairs(within('is_tenant', text)))

const openForm =
  (service: Service, id_unit: unknown): Thunk<Promise<void>> =>
  async (_, getState) => {
    const isAsking = getState().myService.isTenantLoading
    // With the answer still pending, a tenant would be taken for an owner, so a renewal waits for
    // it. Going back during the wait yields false, and no form opens.
    if (isRenewal(service) && isAsking && !(await waitForOccupancy())) return
    // The state is read again here, because the wait may have changed it. Without a 'Y' for this
    // unit the user counts as no tenant.
    const isTenant = read(Occupancy, getState().myService.isTenant).some(
      ([unit, flag]) => sameId(unit, id_unit) && flag === 'Y',
    )
    const form = formOf(service, isTenant)
    // A service without an entry in the table of forms does nothing when pressed.
    if (form) go(form, { title: service.service_name })
  }

/** The services that the current unit can ask for, and the way to their forms. */
export function useCatalogue() {
  const dispatch = useAppDispatch()
  const { id_user, id_role } = useAppState(({ user }) => user.data)
  const { id_unit, id_precinct, id_community } = useSelection().ids
  const catalogue = useLoad(
    serviceRequestCategoryAction,
    { id_user, id_unit, id_role, id_community },
    rows(Service),
  )
  const pets = useLoad(petValidationAction, id_unit ? { id_unit, id_precinct } : null, PetCount)
  const tenancy = useLoad(tenancyContractEx, { id_user }, Tenancy)
  const charges = useLoad(nocSaleChargeDetails, id_unit ? { id_user, id_unit } : null)

  // Once true it stays so for the life of the hook, so a reload cannot take the extension off the
  // list. The check of `tenancyEnds` also keeps this update during rendering from repeating.
  const [tenancyEnds, setTenancyEnds] = useState(false)
  if (!tenancyEnds && tenancy.data?.status === 'success' && tenancy.data.data.tenantexpiry)
    setTenancyEnds(true)

  const open = (service: Service) => {
    // Just a 'fail' answer blocks the pet form; while the count is loading or could not be
    // fetched, the form opens.
    if (pets.data?.status === 'fail' && isLimited(service))
      return void showResult({ icon: 'error', title: 'Limit Reached', message: pets.data.message })
    void dispatch(openForm(service, id_unit))
  }
  return {
    services: (catalogue.data ?? []).filter((service) => isOffered(service, tenancyEnds)),
    isLoading: catalogue.loading,
    hasFailed: catalogue.failed,
    open,
    reload: () => reloadAll([catalogue, pets, tenancy, charges]),
  }
}
