import { useEffect, useEffectEvent, useState } from 'react'
import { getSmsHash, onSmsCode } from '@/platform/smsCode'

/**
 * Takes the code over from the text message that brings it. Each message is listened for once: another `turn`
 * listens for the next. Returns the hash by which messages name this app.
 */
export function useSmsCode(onCode: (code: string) => void, turn: number) {
  const [hash, setHash] = useState('morlen')
  const hear = useEffectEvent(onCode)
  useEffect(() => onSmsCode((code) => hear(code)), [turn])
  useEffect(() => {
    getSmsHash().then(
      (own) => own && setHash(own),
      () => console.warn('The hash for text messages is not known'),
    )
  }, [])
  return hash
}
