/*
 * Puts a page around WidgetOrder, which reports the new order after each drop. The page keeps the
 * latest one in its state, and Done passes it to saveOrder and leaves. Until then the page stores
 * nothing, so going back by other means drops the change.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useNavigation } from '@react-navigation/native'
import { useAppDispatch } from '@/core/store'
import { theme } from '@/core/theme'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { AlertPopModel } from '@/ui/dialogs/AlertPopModel'
import { TopBar } from '@/ui/TopBar'
import { useLoginCheck } from '../dashboard/useLoginCheck'
import { saveOrder } from './saveOrder'
import { WidgetOrder } from './WidgetOrder'

/** Puts the dashboard's widgets in another order. */
export default function CustomDashboard() {
  useLoginCheck()
  const dispatch = useAppDispatch()
  const { goBack } = useNavigation()
  // Undefined until the first drop, even when an order is already stored: WidgetOrder reads that
  // one itself.
  const [order, setOrder] = useState<string>()
  const [isReminding, setIsReminding] = useState(false)

  const finish = () => {
    // Without a drop there is nothing to save, so Done opens the reminder and the page stays.
    if (!order) return setIsReminding(true)
    // Not awaited: the page closes at once while the save goes on.
    dispatch(saveOrder(order))
    goBack()
  }

  return (
    <View style={styles.screen}>
      <TopBar title="Customize Dashboard">
        <KeldButton
          title="Done"
          active
          onPress={finish}
          parentStyle={styles.done}
          parentText={styles.doneText}
          testID="CustomDasboard-Done Btn"
        />
      </TopBar>
      <WidgetOrder onDrop={setOrder} />
      <AlertPopModel
        isVisible={isReminding}
        closeModal={() => setIsReminding(false)}
        modalType="Conditions"
        message="info"
        information="Please Drag and drop the widgets to easily reorder your dashboard."
      />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.lightGray1 },
  done: { minHeight: 36, paddingVertical: 4, paddingHorizontal: 12, borderRadius: 18 },
  doneText: { fontSize: 14 },
})
