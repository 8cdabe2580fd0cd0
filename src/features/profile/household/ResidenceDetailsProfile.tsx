/*
 * Offers a sheet of entries that lead to the household's tenancy, members and vehicles. It opens
 * nothing itself: a press reports the entry's key through onOpen, and the parent decides what to
 * show.
 */
import { ScrollView } from 'react-native'
import { theme } from '@/core/theme'
import { MoveInDetails } from '@/flows/place/MoveInDetails'
import { Sheet } from '@/ui/sheets/Sheet'
import { useSheetHeight } from '../useSheetHeight'

const entries = [
  ['tenancy', 'Tenancy Details'],
  ['members', 'Member List'],
  ['vehicles', 'Vehicle Details'],
] as const

interface ResidenceProps {
  /** Only who lives in the unit has a tenancy to look at. */
  isOccupant: boolean
  /**
   * The key type is derived from `entries`, so a new entry there also widens what the parent has
   * to handle. 'tenancy' is never reported for someone who is not an occupant.
   */
  onOpen: (sheet: (typeof entries)[number][0]) => void
  onClose: () => void
}

/** The menu of what a household has registered. */
export const ResidenceDetailsProfile = ({ isOccupant, onOpen, onClose }: ResidenceProps) => (
  <Sheet open title="Residence Details" onClose={onClose} height={useSheetHeight()}>
    <ScrollView contentContainerStyle={{ gap: 12, padding: 16 }}>
      {entries
        .filter(([sheet]) => isOccupant || sheet !== 'tenancy')
        .map(([sheet, title]) => (
          <MoveInDetails
            key={sheet}
            info={title}
            styleColor={theme.colors.black}
            onPress={() => onOpen(sheet)}
          />
        ))}
    </ScrollView>
  </Sheet>
)
