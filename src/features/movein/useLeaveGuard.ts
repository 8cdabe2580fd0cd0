import { useRef } from 'react'
import { useNavigation, usePreventRemove } from '@react-navigation/native'
import { showAlert } from '@/ui/dialogs/showAlert'

const question = {
  title: 'Leave this form?',
  message: 'What you have entered will be lost.',
  buttons: ['Leave', 'Stay'],
}

/** Asks before a begun form is left, by whichever key or swipe. Gives the function that lets it go unasked. */
export function useLeaveGuard(isBegun: boolean) {
  const navigation = useNavigation()
  const isReleased = useRef(false)
  usePreventRemove(isBegun, ({ data }) => {
    const leave = () => navigation.dispatch(data.action)
    if (isReleased.current) leave()
    else void showAlert(question).then((answer) => answer === 'Leave' && leave())
  })
  return () => {
    isReleased.current = true
  }
}
