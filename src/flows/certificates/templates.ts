import { mapped, part, read, text, type Read } from '@/core/shapes'
import { nocSaleDocFormat } from '@/server/actions/noc'
import { useLoad } from '@/ui/hooks/useLoad'
import { paperAddress } from '../details/values'

const address = mapped(text, (file) => file && paperAddress(file))

/** Where the samples and the blank forms lie. */
export const Templates = part({
  addc_sample_doc: address,
  assignmentofServiceCharge: address,
  personal_data_dub: address,
  keldra_buyer_info: address,
  hass_cert_filename: address,
  waiver_lib_form: address,
  waiver_lib_form_noc: address,
})
export type Templates = Read<typeof Templates>

/** Nothing waits for them: until they are there, their links lead nowhere. */
export function useTemplates() {
  return useLoad(nocSaleDocFormat, undefined, Templates).data ?? read(Templates, {})
}

export const sample = (address: string) => ({ title: 'View Sample', address })
export const download = (address: string) => ({ title: 'Download', address })
