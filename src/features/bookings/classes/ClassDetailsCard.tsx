/*
 * Shows one applicant as a card that opens the details on a press. Complete details appear as
 * name, age and gender; until then the card bears only its number. It holds no state: PackageForm
 * owns the applicants and says when a gap should be marked.
 */
import { StyleSheet } from 'react-native'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from '@/ui/CustomText'
import { FaultMark } from '@/ui/forms/FieldScroll'
import { Touch } from '@/ui/Touch'
import { isWhole, type Applicant } from './course'

const { red, borderColor, lightGray2 } = theme.colors

interface ClassDetailsCardProps {
  applicant: Applicant
  /**
   * Counts from 0, while the label counts from 1: index 0 reads 'Applicant Detail 1'.
   */
  index: number
  /** Shows that the applicant's details are still missing. */
  touched: boolean
  onPress: () => void
}

/** One of those who will attend. */
export function ClassDetailsCard({ applicant, index, touched, onPress }: ClassDetailsCardProps) {
  const isKnown = isWhole(applicant)
  // An incomplete card turns red only once touched is set, so fresh cards don't look faulty.
  const isMissing = touched && !isKnown
  // The line breaks belong to the labels because the three lines are nested in a single text.
  const lines = [
    ['Name:', applicant.name],
    ['\nAge:', applicant.age],
    ['\nGender:', applicant.gender],
  ]
  return (
    <Touch onPress={onPress} style={[styles.card, isMissing && styles.missing]}>
      <CustomText look="body" style={styles.text}>
        {isKnown
          ? lines.map(([label, value]) => (
              <CustomText key={label}>
                <CustomText style={getAppFont('Bold')}>{label}</CustomText> {value}
              </CustomText>
            ))
          : `Applicant Detail ${index + 1}`}
      </CustomText>
      <ChevronRight size={20} color={lightGray2} />
      {isMissing && <FaultMark />}
    </Touch>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 10,
    padding: 14,
    borderWidth: 1,
    borderRadius: 12,
    borderColor,
  },
  missing: { borderColor: red },
  text: { flex: 1, lineHeight: 22 },
})
