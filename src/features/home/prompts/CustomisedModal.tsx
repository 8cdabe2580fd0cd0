import { View } from 'react-native'
import { theme } from '@/core/theme'
import { CustomText } from '@/ui/CustomText'

/** Holds the place of a pop-up that is still to come. */
export const CustomisedModal = () => (
  <View
    style={{
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: theme.colors.lightGrey7,
    }}
  >
    <CustomText look="body" style={{ color: theme.colors.white }}>
      CustomisedModal
    </CustomText>
  </View>
)
