import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useNavigation, useRoute } from '@react-navigation/native'
import { useDispatch } from 'react-redux'
import { theme } from '@/core/theme'
import type { Dispatch } from '@/core/store'
import { WebPage } from '@/platform/WebPage'
import { CustomText } from '@/ui/CustomText'
import { noConnection } from '@/ui/hooks/useSubmit'
import { LoaderMask } from '@/ui/LoaderMask'
import { useParams } from '@/ui/navigation/useParams'
import { TopBar } from '@/ui/TopBar'
import { openGateway, type Opened } from './openGateway'
import type { PaymentHandoff, PaymentResult } from './payment'
import { verdictOf } from './verdict'

/** Tells the opener how it ended, the first time only, and says whether this was the first time. */
function verdictTo(getback: PaymentHandoff['getback']) {
  let isOpen = true
  return (result: PaymentResult, gatewaysWords?: string) => {
    if (!isOpen) return false
    isOpen = false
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
  const dispatch = useDispatch<Dispatch>()
  const { goBack } = useNavigation()
  const [tell] = useState(() => verdictTo(handoff.getback))
  const [page, setPage] = useState<string>()
  const [loading, setLoading] = useState(true)

  const end = (result: PaymentResult, gatewaysWords?: string) => {
    if (tell(result, gatewaysWords)) goBack()
  }
  const read = (address: string) => {
    const verdict = verdictOf(address, isRent)
    if (verdict) end(verdict, verdict.message)
  }

  /** Once the page had come, money may have moved: then nobody is told to try again. */
  const lose = () => end({ status: 'failed', message: loading ? noConnection : undefined })

  const start = useEffectEvent(() => dispatch(openGateway(handoff, isRent)))
  const open = useEffectEvent(({ url, message }: Opened) => {
    if (url) setPage(url)
    else end({ status: 'failed', message })
  })
  useEffect(() => {
    void start().then((opened) => open(opened))
    // Whichever way somebody leaves: without a verdict it has failed.
    return () => void tell({ status: 'failed' })
  }, [tell])

  return (
    <View style={styles.screen}>
      <TopBar title="Payment" />
      <View style={styles.screen}>
        {page && (
          <WebPage
            url={page}
            title="Card payment"
            isPrivate={!isRent}
            onAddress={read}
            onLoad={() => setLoading(false)}
            onLoading={setLoading}
            onError={lose}
          />
        )}
        {loading && (
          <LoaderMask backgroundColor={theme.colors.transparent}>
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
  note: { color: theme.colors.white, textAlign: 'center', paddingHorizontal: 24 },
})
