import { useState } from 'react'
import { PopupModal } from '@/ui/dialogs/PopupModal'
import { openLayer } from '@/ui/layers/layers'
import { TermsAndCondition } from '@/ui/sheets/TermsAndCondition'

export interface Terms {
  /** As markup. Where there are none, the sheet says so. */
  terms?: string | null
  /** One more line to agree to. */
  confirmText?: string
}

function Agreement({ terms, confirmText, onAnswer }: Terms & { onAnswer: (hasAgreed: boolean) => void }) {
  const [isReading, setIsReading] = useState(false)
  return (
    <>
      <PopupModal
        isVisible={!isReading}
        closeModal={() => onAnswer(false)}
        onTcTapped={() => setIsReading(true)}
        confirmText={confirmText}
        onSubmitTapped={() => onAnswer(true)}
      />
      <TermsAndCondition isVisible={isReading} closeModal={() => setIsReading(false)} data={terms} />
    </>
  )
}

/** Asks for the terms to be accepted, which can be read meanwhile, and tells whether they were. */
export const agreeToTerms = (terms: Terms) =>
  openLayer<boolean>((close) => <Agreement {...terms} onAnswer={close} />, false)
