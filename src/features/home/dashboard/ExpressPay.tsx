/*
 * Lets the resident change the amount before paying. The text in the field is the only state: each
 * change passes through typedAmount with the total, and the number is worked out from the text on
 * each render. onPay hands that number to the caller, which also has to take the dialog away, as
 * nothing in here hides it.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { inDirhams } from '@/core/amounts'
import { getAppFont } from '@/core/theme'
import { CloseButton } from '@/ui/buttons/CloseButton'
import { CustomText } from '@/ui/CustomText'
import { DialogButton } from '@/ui/dialogs/DialogButton'
import { DialogLayer } from '@/ui/dialogs/DialogLayer'
import { InputText } from '@/ui/forms/InputText'
import { amountIn, typedAmount } from './amounts'

interface ExpressPayProps {
  total: number
  onClose: () => void
  onPay: (amount: number) => void
}

/** Pays a part of the total: whatever stands in the field. */
export function ExpressPay({ total, onClose, onPay }: ExpressPayProps) {
  // The total is read once, on mount, so a new total needs a new mount. toFixed puts no separators
  // in: 2640.75 starts as "2640.75".
  const [text, setText] = useState(total.toFixed(2))
  const amount = amountIn(text)
  const sum = inDirhams(total)
  return (
    <DialogLayer isVisible closeModal={onClose} label="Pay Now">
      <CloseButton onPress={onClose} size={20} style={styles.close} />
      <CustomText look="headH4" role="heading">
        Pay Now
      </CustomText>
      <CustomText look="headH6" style={getAppFont('SemiBold')}>
        Total Payable : {sum}
      </CustomText>
      <InputText
        label="Edit Amount"
        value={text}
        placeholder={sum}
        keyboardType="decimal-pad"
        onChangeText={(typed) => setText(typedAmount(typed, total))}
      />
      <DialogButton
        title="Proceed to Pay"
        active
        disabled={amount <= 0}
        disabledMessage="Amount must not be empty or 0 to proceed"
        onPress={() => onPay(amount)}
      />
    </DialogLayer>
  )
}

const styles = StyleSheet.create({
  close: { position: 'absolute', top: 14, right: 14 },
})
