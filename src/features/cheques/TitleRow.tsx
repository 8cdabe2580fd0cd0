import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { getAppFont } from '@/core/theme'
import { CustomText } from '@/ui/CustomText'

/** The heading of a list of cheques, with what can be done about them. */
export const TitleRow = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>
    <CustomText look="headH5" role="heading" style={styles.title}>
      My Cheques
    </CustomText>
    {children}
  </View>
)

const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 4,
    paddingHorizontal: 16,
  },
  title: { flex: 1, ...getAppFont('Bold') },
})
