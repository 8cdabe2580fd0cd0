import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useNavigation } from '@react-navigation/native'
import { useDispatch } from 'react-redux'
import { StatusBar } from 'expo-status-bar'
import { useAppState, type Dispatch } from '@/core/store'
import { theme } from '@/core/theme'
import { saveDashboardOrder } from '@/server/actions/storedRecord'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { AlertPopModel } from '@/ui/dialogs/AlertPopModel'
import { TopBar } from '@/ui/TopBar'
import { WidgetOrder } from './WidgetOrder'

/** Puts the dashboard's widgets in another order. */
export default function CustomDashboard() {
  const dispatch = useDispatch<Dispatch>()
  const { goBack } = useNavigation()
  const { id_user } = useAppState(({ user }) => user.data)
  const [order, setOrder] = useState<string>()
  const [isReminding, setIsReminding] = useState(false)

  const finish = () => {
    if (!order) return setIsReminding(true)
    void dispatch(saveDashboardOrder({ id_user, order }))
    goBack()
  }

  return (
    <View style={styles.screen}>
      <StatusBar style="dark" />
      <TopBar title="Customize Dashboard">
        <KeldButton
          title="Done"
          active
          onPress={finish}
          parentStyle={styles.done}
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
  done: { minHeight: 36, paddingVertical: 4, paddingHorizontal: 14, borderRadius: 18 },
})
