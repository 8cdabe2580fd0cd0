import { StyleSheet, View } from 'react-native'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from '@/ui/CustomText'
import { isComplete, type FieldTable } from '@/ui/forms/FormFields'

/** The labels of the fields that hold a form back. `names` calls those that have none. */
export const missingIn = <Values,>(
  fields: FieldTable<Values>,
  values: Values,
  names: { [Name in keyof Values]?: string } = {},
) =>
  (Object.keys(fields) as (keyof Values)[]).flatMap((name) => {
    const field: object | false | undefined = fields[name]
    if (!field || isComplete({ [name]: field } as FieldTable<Values>, values)) return []
    return names[name] ?? ('label' in field ? String(field.label) : [])
  })

/** Names what a form still lacks, however far below the screen's edge that lies. */
export function Missing({ names, isUrgent }: { names: string[]; isUrgent: boolean }) {
  const isWrong = isUrgent && names.length > 0
  return (
    <View
      style={[styles.strip, isWrong && styles.wrong]}
      accessibilityLiveRegion={isWrong ? 'polite' : 'none'}
    >
      <CustomText look="body2" style={[styles.words, isWrong && styles.red]}>
        <CustomText style={getAppFont('SemiBold')}>
          {names.length > 0 ? 'Still missing: ' : 'Nothing is missing.'}
        </CustomText>
        {names.join(', ')}
      </CustomText>
    </View>
  )
}

const styles = StyleSheet.create({
  strip: { paddingVertical: 10, paddingHorizontal: 20, backgroundColor: theme.colors.backgroundColor },
  wrong: { backgroundColor: theme.colors.lightRed },
  words: { lineHeight: 17 },
  red: { color: theme.colors.red },
})
