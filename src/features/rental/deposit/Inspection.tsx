/*
 * Shows the damage cost, a summary that unfolds with the report downloads, and the amount still
 * open. The figures come with the refund from the screen around it, and nothing is fetched here.
 * Paying is left to the Bills screen, which the button opens after selecting this unit. The
 * component's own state is just whether the summary is unfolded.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import ChevronDown from 'lucide-react-native/icons/chevron-down'
import ChevronUp from 'lucide-react-native/icons/chevron-up'
import { inDirhams } from '@/core/amounts'
import { useAppDispatch } from '@/core/store'
import { theme } from '@/core/theme'
import { DetailCard } from '@/flows/details/DetailSheet'
import { link } from '@/flows/details/values'
import { selectUnit } from '@/server/session/choose'
import { useWithoutBills } from '@/shell/useWithoutBills'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { CustomText } from '@/ui/CustomText'
import { DetailRows, type DetailRow } from '@/ui/DetailRows'
import { go } from '@/ui/navigation/go'
import { Touch } from '@/ui/Touch'
import type { Refund } from './refund'

/**
 * An unknown amount gives false in place of a row, while 0 is a known amount and keeps its row.
 */
const row = (label: string, amount?: number): DetailRow => amount !== undefined && [label, inDirhams(amount)]

interface InspectionProps {
  refund: Refund
  id_unit: unknown
  /** What is pending has yet to be read anew, and may turn out to be paid. */
  isStale: boolean
}

/** What the inspection found, and what the deposit does not cover of it. */
export function Inspection({ refund: { deficit, inspectionBreakDown }, id_unit, isStale }: InspectionProps) {
  const dispatch = useAppDispatch()
  const [isOpen, setIsOpen] = useState(false)
  // Pay Now can appear only when this list is empty.
  const hasBills = useWithoutBills().length === 0
  // Undefined hides the last card altogether. With 0 it reads 'Paid Amount:' and has no button.
  // With 250 it reads 'Amount to be paid:' and can offer Pay Now, which stays disabled while the
  // refund is stale.
  const { pending } = deficit
  const Chevron = isOpen ? ChevronUp : ChevronDown
  // The bills are those of the app's selection, which may have moved since this opened.
  const openBills = () => {
    // The selection has to be set before the navigation, so that Bills opens with this unit in
    // place.
    dispatch(selectUnit(id_unit))
    go('Bills')
  }
  return (
    <>
      <DetailCard rows={[row('Damage Cost:', deficit.total_damage)]}>
        <Touch onPress={() => setIsOpen(!isOpen)} aria-expanded={isOpen} hitSlop={12} style={styles.toggle}>
          <CustomText look="body" style={styles.link}>
            Inspection Summary
          </CustomText>
          <Chevron size={18} color={theme.colors.linkColor} />
        </Touch>
        {isOpen && (
          <>
            <DetailRows
              rows={[
                row('Total Security Deposit:', deficit.security_deposit),
                row('Total OutStanding:', deficit.outstanding),
              ]}
            />
            {inspectionBreakDown.map(({ label, attachment }, i) => (
              <View key={i}>{link(attachment, `Download ${label} report`)}</View>
            ))}
          </>
        )}
      </DetailCard>
      {pending !== undefined && (
        <DetailCard rows={[row(pending === 0 ? 'Paid Amount:' : 'Amount to be paid:', pending)]}>
          {pending > 0 && hasBills && (
            <KeldButton title="Pay Now" active disabled={isStale} onPress={openBills} />
          )}
        </DetailCard>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 4, alignSelf: 'flex-start' },
  link: { color: theme.colors.linkColor },
})
