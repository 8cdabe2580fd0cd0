import { useState } from 'react'
import { PopupModal } from '@/ui/dialogs/PopupModal'
import { openLayer } from '@/ui/layers/layers'
import { openLink } from '@/ui/openLink'
import { TermsAndCondition } from '@/ui/sheets/TermsAndCondition'

export interface Terms {
  /** As markup. Where there are none, nothing offers to show them. */
  terms?: string | null
  /** One more line to agree to. */
  confirmText?: string
  /** The address of the community's rules, where those are agreed to as well. */
  rules?: string
}

function Agreement({
  terms,
  confirmText,
  rules,
  onAnswer,
}: Terms & { onAnswer: (hasAgreed: boolean) => void }) {
  const [isReading, setIsReading] = useState(false)
  const read = () => setIsReading(true)
  return (
    <>
      <PopupModal
        isVisible={!isReading}
        closeModal={() => onAnswer(false)}
        TermsandCondition={rules ? null : (terms ?? null)}
        showTandC={Boolean(rules)}
        showMoveinModal={read}
        showMoveinTerms={Boolean(rules)}
        onTcTapped={rules ? () => openLink(rules) : read}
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
