import { StyleSheet, View } from 'react-native'
import ReceiptText from 'lucide-react-native/icons/receipt-text'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from '@/ui/CustomText'
import { Loader } from '@/ui/Loader'
import { TryAgain } from '@/ui/TryAgain'

interface FeeLineProps {
  /** Missing for as long as the fee is unknown. */
  children?: string
  load?: { loading: boolean; reload: () => void }
}

/** What it costs, else that this is being asked, else a way to ask again. */
export function FeeLine({ children, load }: FeeLineProps) {
  if (!children)
    return load && (load.loading ? <Loader height={styles.waiting} /> : <TryAgain onPress={load.reload} />)
  return (
    <View style={styles.line}>
      <ReceiptText size={22} color={theme.colors.metalicGold} strokeWidth={1.5} />
      <CustomText look="body" style={styles.words}>
        {children}
      </CustomText>
    </View>
  )
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginVertical: 8,
    padding: 14,
    borderRadius: 12,
    backgroundColor: theme.colors.backgroundColor,
  },
  words: { flex: 1, lineHeight: 20, ...getAppFont('SemiBold') },
  waiting: { minHeight: 64 },
})
