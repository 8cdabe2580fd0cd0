import { StyleSheet } from 'react-native'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from '../CustomText'
import { Card } from './Card'

interface RequestButtonProps {
  title: string
  onPress: () => void
  styleColor?: string
  testID?: string
}

/** A row that leads somewhere. */
export const RequestButton = ({ title, onPress, styleColor, testID }: RequestButtonProps) => (
  <Card onPress={onPress} testID={testID} viewStyle={styles.row}>
    <CustomText look="body" style={[styles.title, styleColor ? { color: styleColor } : null]}>
      {title}
    </CustomText>
    <ChevronRight size={20} color={theme.colors.lightGray2} />
  </Card>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 18,
    paddingVertical: 10,
    marginHorizontal: 15,
    marginTop: 5,
    marginBottom: 10,
    borderRadius: 12,
  },
  title: { flex: 1, ...getAppFont('Medium') },
})
