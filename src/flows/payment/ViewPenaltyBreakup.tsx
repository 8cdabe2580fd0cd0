/*
 * Shows in a sheet how a total splits into the service charge and the late fees, deriving the
 * charge from the other two.
 */
import { StyleSheet, View } from 'react-native'
import { inDirhams, roundAmount } from '@/core/amounts'
import { DetailRows } from '@/ui/DetailRows'
import { Sheet } from '@/ui/sheets/Sheet'

interface ViewPenaltyBreakupProps {
  isVisible: boolean
  /**
   * Handed to the sheet as its close handler; what hides the sheet is the owner setting
   * `isVisible` to false.
   */
  closeModal: () => void
  /** The whole amount, late fees included. */
  cost?: number
  /**
   * Contained in `cost`, not added to it: 1200.6 with 200.2 of late fees leaves a service charge
   * of 1000.4.
   */
  penalityAmount?: number
}

/** What an amount is made of. */
export const ViewPenaltyBreakup = ({
  isVisible,
  closeModal,
  cost = 0,
  penalityAmount = 0,
}: ViewPenaltyBreakupProps) => (
  <Sheet open={isVisible} onClose={closeModal} title="View Breakdown">
    <View style={styles.rows}>
      <DetailRows
        inLines
        rows={[
          ['Service Charge', inDirhams(roundAmount(cost - penalityAmount))],
          ['Late Payment Fees', inDirhams(penalityAmount)],
          ['Total', inDirhams(cost)],
        ]}
      />
    </View>
  </Sheet>
)

const styles = StyleSheet.create({ rows: { paddingHorizontal: 20, paddingTop: 8, paddingBottom: 32 } })
