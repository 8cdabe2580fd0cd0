import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useRoute } from '@react-navigation/native'
import { theme } from '@/core/theme'
import { useAppDispatch } from '@/core/store'
import { WebPage } from '@/platform/WebPage'
import { CustomText } from '@/ui/CustomText'
import { noConnection } from '@/server/words'
import { LoaderMask } from '@/ui/LoaderMask'
import { useClose } from '@/ui/navigation/useClose'
import { useParams } from '@/ui/navigation/useParams'
import { TopBar } from '@/ui/TopBar'
import { openGateway, type Opened } from './openGateway'
import type { PaymentHandoff, PaymentResult } from './payment'
import { followAddresses, givesUp } from './verdict'

/** A page that never ends loading may well be usable: after so many milliseconds it is uncovered. */
const longestCover = 60_000

/** Nobody pays sooner after the page has shown. Android reports a page that did not come as loaded first, then as lost. */
const quickestPayment = 500

/**
 * Tells the opener how it ended, the first time only, and says whether this was the first time.
 * The gateway's verdict counts for more than what the screen has to say.
 */
function verdictTo(getback: PaymentHandoff['getback'], given: () => PaymentResult | undefined) {
  let isOpen = true
  return (otherwise: PaymentResult) => {
    if (!isOpen) return false
    isOpen = false
    const result = given() ?? otherwise
    const gatewaysWords = given()?.message
    const text = result.status === 'success' ? 'PAYMENT SUCCESS' : 'PAYMENT FAILED'
    getback?.(gatewaysWords ?? text, gatewaysWords ? 'customError' : undefined, result)
    return true
  }
}

interface GatewayProps {
  handoff: PaymentHandoff
  isRent: boolean
}

/** One payment, from its start to its verdict. */
function Gateway({ handoff, isRent }: GatewayProps) {
  const dispatch = useAppDispatch()
  const close = useClose()
  const [addresses] = useState(() => followAddresses(isRent))
  const [tell] = useState(() => verdictTo(handoff.getback, addresses.verdict))
  const [page, setPage] = useState<string>()
  const [loading, setLoading] = useState(true)
  const shownAt = useRef(Infinity)
  const mayHavePaid = () => Date.now() - shownAt.current >= quickestPayment

  const end = (result: PaymentResult) => {
    if (tell(result)) close()
  }
  const followLoading = (isLoading: boolean, address: string) => {
    setLoading(isLoading)
    if (!isRent && givesUp(address)) end({ status: 'declined' })
  }
  const endLoading = (address: string) => {
    setLoading(false)
    if (addresses.isOverAt(address)) end({ status: 'declined' })
  }
  const loseConnection = () =>
    end(mayHavePaid() ? { status: 'unknown' } : { status: 'failed', message: noConnection })

  const start = useEffectEvent((left: AbortSignal) => dispatch(openGateway(handoff, isRent, left)))
  const showPage = useEffectEvent((opened: Opened) => {
    if (typeof opened === 'string') setPage(opened)
    else end(opened)
  })
  const leave = useEffectEvent(() => tell({ status: mayHavePaid() ? 'unknown' : 'failed' }))
  useEffect(() => {
    const visit = new AbortController()
    void start(visit.signal).then((opened) => showPage(opened))
    return () => {
      visit.abort()
      leave()
    }
  }, [])

  useEffect(() => {
    if (!page) return
    if (!loading) {
      shownAt.current = Math.min(shownAt.current, Date.now())
      return
    }
    const timer = setTimeout(() => setLoading(false), longestCover)
    return () => clearTimeout(timer)
  }, [page, loading])

  return (
    <View style={styles.screen}>
      <TopBar title="Payment" />
      <View style={styles.screen}>
        {page && (
          <WebPage
            url={page}
            title="Card payment"
            isPrivate={!isRent}
            onAddress={addresses.pass}
            onLoad={endLoading}
            onLoading={followLoading}
            onError={loseConnection}
          />
        )}
        {loading && (
          <LoaderMask backgroundColor="rgba(255, 255, 255, 0.85)" color={theme.colors.primary}>
            {!isRent && (
              <CustomText look="body" style={styles.note}>
                Please do not press back or close the app.
              </CustomText>
            )}
          </LoaderMask>
        )}
      </View>
    </View>
  )
}

/** The card payment of every feature. Opened again while it is open, it begins anew with what is to be paid now. */
export default function PaymentScreen() {
  const handoff = useParams<PaymentHandoff>()
  const { name } = useRoute()
  const [opening, setOpening] = useState({ getback: handoff.getback, turn: 0 })
  if (opening.getback !== handoff.getback) setOpening({ getback: handoff.getback, turn: opening.turn + 1 })
  return <Gateway key={opening.turn} handoff={handoff} isRent={name === 'FABPayment'} />
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  note: { textAlign: 'center', paddingHorizontal: 24 },
})
