/*
 * Shows the UAE PASS pages in a layer and watches each address for a verdict, which ends the
 * layer. When a page wants the UAE PASS app, the link is handed over and the address to go on with
 * is kept in `next` until the app reports back.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { onIncomingLink } from '@/platform/onIncomingLink'
import { openAddress } from '@/platform/openAddress'
import { WebPage } from '@/platform/WebPage'
import { theme } from '@/core/theme'
import { openLayer } from '@/ui/layers/layers'
import { TopBar } from '@/ui/TopBar'
import { answerIn, handOver, isAppLink, mayOpen, verdictOf, type Verdict } from './uaePass'

/**
 * `closed` is added for a person who leaves through the top bar without a verdict.
 */
type Ending = Verdict | 'closed'

interface UaePassPageProps {
  url: string
  state: string
  onEnd: (ending: Ending) => void
}

function UaePassPage({ url, state, onEnd }: UaePassPageProps) {
  const [page, setPage] = useState(url)
  /** Where the page goes on once the person has confirmed in the UAE PASS app. */
  const [next, setNext] = useState('')

  // The subscription is made once, on mounting, yet this must see the latest `next`, which is set
  // later. An effect event gives it the current value without subscribing again.
  const hear = useEffectEvent((link: string) => {
    const answer = answerIn(link)
    // Before any handover `next` is empty, and it is checked like any other address before the
    // page moves to it.
    if (answer === 'success' && mayOpen(next)) setPage(next)
    if (answer === 'failure') onEnd('cancelled')
  })
  useEffect(() => onIncomingLink((link) => hear(link)), [])

  const watch = (address: string) => {
    const verdict = verdictOf(address, state)
    if (verdict) onEnd(verdict)
    return verdict
  }
  const allows = (address: string) => {
    // An address that carries the verdict has served its purpose, so the page is not allowed to
    // load it.
    if (watch(address)) return false
    if (isAppLink(address)) {
      const handed = handOver(address)
      setNext(handed.next)
      openAddress(handed.link).catch(() => console.warn('The UAE PASS app does not open'))
    }
    return mayOpen(address)
  }

  return (
    <View style={styles.screen}>
      <TopBar title="UAE PASS" onBack={() => onEnd('closed')} />
      <WebPage url={page} title="UAE PASS" isPrivate onAddress={watch} allows={allows} />
    </View>
  )
}

/** Lets the person sign in at UAE PASS, over everything else. Resolves with the code, or with what came instead. */
export const openUaePassPage = (url: string, state: string) =>
  openLayer<Ending>((close) => <UaePassPage url={url} state={state} onEnd={close} />, 'closed')

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: theme.colors.white } })
