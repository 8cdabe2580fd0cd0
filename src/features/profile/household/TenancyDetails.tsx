/*
 * Shows the three tenancy dates of the resident's details in read-only inputs. Details may be
 * absent, in which case the formatter is given undefined for each date.
 */
import { ScrollView } from 'react-native'
import { mmmmDateYear } from '@/core/dates'
import { InputText } from '@/ui/forms/InputText'
import { Sheet } from '@/ui/sheets/Sheet'
import type { Details } from '../account/details'
import { useSheetHeight } from '../useSheetHeight'

/**
 * Each first element is both the key read from details.user and the React key, so it must name a
 * field there.
 */
const dates = [
  ['tenancy_start_date', 'Tenancy Start Date'],
  ['tenancy_end_date', 'Tenancy End Date'],
  ['confirm_move_in_date', 'Confirmed Move In'],
] as const

export const TenancyDetails = ({ details, onClose }: { details?: Details; onClose: () => void }) => (
  <Sheet open title="Tenancy Details" onClose={onClose} height={useSheetHeight()}>
    <ScrollView contentContainerStyle={{ padding: 20 }}>
      {dates.map(([date, label]) => (
        <InputText key={date} label={label} value={mmmmDateYear(details?.user[date])} editable={false} />
      ))}
    </ScrollView>
  </Sheet>
)
