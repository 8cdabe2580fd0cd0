/*
 * Shows the terms as HTML in a scrolling sheet, or a short notice when there are none. The cross,
 * Done and the back action all call `closeModal`, while a press on the ground does nothing because
 * the sheet is `firm`.
 */
import { ScrollView, useWindowDimensions } from 'react-native'
import { theme } from '@/core/theme'
import { CustomText } from '../CustomText'
import { HtmlText } from '../HtmlText'
import { Sheet } from './Sheet'

interface TermsAndConditionProps {
  isVisible: boolean
  closeModal: () => void
  /**
   * Null, undefined and '' all lead to the notice.
   */
  data?: string | null
}

export function TermsAndCondition({ isVisible, closeModal, data }: TermsAndConditionProps) {
  // Read by a hook, so the body follows a rotation: 600 points high in a window of 800, with the
  // header on top of that.
  const { height } = useWindowDimensions()
  return (
    <Sheet
      open={isVisible}
      onClose={closeModal}
      title="Terms And Condition"
      action={{ title: 'Done', onPress: closeModal }}
      height={height - 200}
      firm
    >
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={{ padding: 20 }}>
        {data ? (
          <HtmlText html={data} look="smallPrint" />
        ) : (
          <CustomText look="headH6" style={{ textAlign: 'center', color: theme.colors.lightGray2 }}>
            No Terms and condition
          </CustomText>
        )}
      </ScrollView>
    </Sheet>
  )
}
