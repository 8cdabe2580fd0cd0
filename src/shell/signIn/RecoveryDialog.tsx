import { useState } from 'react'
import { logMilestone } from '@/platform/attribution'
import type { RouteName } from '@/core/routes'
import { settings } from '@/core/settings'
import { ConfirmationModal } from '@/ui/dialogs/ConfirmationModal'
import { go } from '@/ui/navigation/go'

interface RecoveryDialogProps {
  isVisible: boolean
  closeModal: () => void
  /** Where somebody goes who has never had an account. */
  newcomer: RouteName
  /** Told which way the user took: to type another address, to get the old one back, or to register. */
  onAnswer?: (answer: 'retype' | 'recover' | 'register') => void
}

/** Told to whoever typed an address that no account has. */
export function RecoveryDialog({ isVisible, closeModal, newcomer, onAnswer }: RecoveryDialogProps) {
  // Whoever leaves the second question without an answer finds it again the next time.
  const [isRecovering, setIsRecovering] = useState(false)

  const retype = () => {
    closeModal()
    onAnswer?.('retype')
  }
  const leaveFor = (route: RouteName, answer: 'recover' | 'register') => () => {
    closeModal()
    setIsRecovering(false)
    go(route)
    onAnswer?.(answer)
  }

  return isRecovering ? (
    <ConfirmationModal
      isVisible={isVisible}
      closeModal={retype}
      modalTitle="Have you previously logged into the Morlen Portal or App? "
      buttonTitle1="Yes"
      onYesTapped={leaveFor('EmailRecovery', 'recover')}
      buttonTitle3="No"
      ontryAgain={leaveFor(newcomer, 'register')}
    />
  ) : (
    <ConfirmationModal
      isVisible={isVisible}
      modalTitle="This is not your registered email ID. Please Re-enter or click on Recover below."
      buttonTitle1="Recover Email"
      onYesTapped={() => setIsRecovering(true)}
      buttonTitle3="Re-Enter Email"
      ontryAgain={() => {
        logMilestone(settings.attribution.emailReEntered)
        retype()
      }}
    />
  )
}
