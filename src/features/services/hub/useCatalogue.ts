import { useState } from 'react'
import { rowsOf } from '@/core/records'
import { useAppState } from '@/core/store'
import { tenancyContractEx } from '@/server/actions/moving'
import { petValidationAction, serviceRequestCategoryAction } from '@/server/actions/services'
import { showResult } from '@/ui/dialogs/showResult'
import { useLoad } from '@/ui/hooks/useLoad'
import { useSelection } from '@/ui/hooks/useSelection'
import { go } from '@/ui/navigation/go'
import { formOf, isLimited, isOffered, type Service } from './services'

/** The services that the current unit can ask for, and the way to their forms. */
export function useCatalogue() {
  const { id_user, id_role } = useAppState(({ user }) => user.data)
  const occupancy = useAppState(({ myService }) => myService.isTenant?.units)
  const { id_unit, id_precinct, id_community } = useSelection().ids
  const catalogue = useLoad(serviceRequestCategoryAction, { id_user, id_unit, id_role, id_community })
  const pets = useLoad(petValidationAction, id_unit ? { id_unit, id_precinct } : null)
  const tenancy = useLoad(tenancyContractEx, { id_user })

  const [tenancyEnds, setTenancyEnds] = useState(false)
  if (!tenancyEnds && tenancy.reply?.status === 'success' && tenancy.data?.tenantexpiry) setTenancyEnds(true)

  const open = (service: Service) => {
    const hasAllPets = pets.data && pets.reply?.status === 'fail'
    if (hasAllPets && isLimited(service))
      return void showResult({ icon: 'error', title: 'Limit Reached', message: pets.reply?.message })
    const form = formOf(service, occupancy?.[id_unit ?? '']?.is_tenant === 'Y')
    if (form) go(form, { title: service.service_name })
  }
  return {
    services: rowsOf<Service>(catalogue.data).filter((service) => isOffered(service, tenancyEnds)),
    isLoading: catalogue.loading,
    hasFailed: catalogue.failed,
    open,
    reload: () => [catalogue, pets, tenancy].forEach(({ reload }) => reload()),
  }
}
