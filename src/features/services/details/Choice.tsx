/*
 * Draws a labelled group of radio rows with an optional price under each and an error at the end.
 * It keeps no state: a press hands the id to onChange, and the mark moves only when the caller
 * passes that id back as value.
 */
import { StyleSheet, View } from 'react-native'
import { getAppFont } from '@/core/theme'
import { CustomText } from '@/ui/CustomText'
import { ErrorText } from '@/ui/forms/ErrorText'
import { RentalRadio } from '@/ui/forms/RadioRow'
import { Heading } from '@/flows/details/DetailSheet'

interface ChoiceProps<Id> {
  heading: string
  /**
   * Ids also serve as React keys, so they must differ within one list.
   */
  options: readonly { id: Id; title: string; price?: string }[]
  /**
   * Compared strictly: the text "1" does not mark the number 1, and undefined marks nothing.
   */
  value?: Id
  onChange: (id: Id) => void
  error?: string | false
}

/** One answer out of a few. */
export const Choice = <Id extends string | number>({
  heading,
  options,
  value,
  onChange,
  error,
}: ChoiceProps<Id>) => (
  <View role="radiogroup" aria-label={heading} style={styles.group}>
    <Heading>{heading}</Heading>
    {options.map(({ id, title, price }) => (
      <View key={id}>
        <RentalRadio name={title} value={id === value} onPress={() => onChange(id)} />
        {price && (
          <CustomText look="headH6" style={styles.price}>
            {price}
          </CustomText>
        )}
      </View>
    ))}
    {error && <ErrorText>{error}</ErrorText>}
  </View>
)

const styles = StyleSheet.create({
  group: { gap: 6 },
  price: { marginLeft: 32, marginBottom: 8, ...getAppFont('SemiBold') },
})
