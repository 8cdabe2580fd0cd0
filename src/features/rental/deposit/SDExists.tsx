/*
 * Shows a fixed breakdown and watches the store for the answer to a deposit claim. When ssdSubmit
 * changes after the screen has opened, the effect calls tell, which shows the outcome and, after a
 * success, loads the details again.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { asIs, part, read } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { DetailCard, Heading } from '@/flows/details/DetailSheet'
import { getSSDdetails } from '@/server/actions/services'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { Card } from '@/ui/cards/Card'
import { showResult } from '@/ui/dialogs/showResult'
import { useLoad } from '@/ui/hooks/useLoad'
import { useParams } from '@/ui/navigation/useParams'
import { TopBar } from '@/ui/TopBar'

/**
 * Both are taken unchecked, since tell only asks whether status is 'success' and whether there is
 * data at all.
 */
const Claimed = part({ status: asIs, data: asIs })

/** Holds the place of a screen on which a deposit is paid. Its figures are samples and its button does nothing. */
export default function SDExists() {
  const { title = 'Security Deposit Payment' } = useParams<{ title: string }>()
  const id_user = useAppState(({ user }) => user.data.id_user)
  const { reload } = useLoad(getSSDdetails, { id_user })

  // It sends no claim itself, but tells of one that is answered while it is open.
  const claim = useAppState(({ myService }): unknown => myService.ssdSubmit)
  // Keeps the value found on opening, so an answer already in the store is not told again.
  const [earlier] = useState(claim)
  // As an effect event it sees the latest claim and reload without being a dependency, so a new
  // reload function does not bring the dialog up twice.
  const tell = useEffectEvent(async () => {
    const { status, data } = read(Claimed, claim)
    // A success that brings no data is told as a failure, and nothing is reloaded.
    if (status !== 'success' || data === undefined)
      return showResult({ icon: 'error', title: 'Error', message: 'Failed' })
    await showResult({
      title: 'Success',
      message: 'Your security deposit documents have been uploaded successfully.',
    })
    // Waits until showResult has settled.
    reload()
  })
  useEffect(() => {
    // Compared by identity, so a new object with equal content counts as a new answer.
    if (claim !== earlier) void tell()
  }, [claim, earlier])

  return (
    <View style={{ flex: 1 }}>
      <TopBar title={title} />
      <ScrollView contentContainerStyle={{ padding: 20, gap: 16 }}>
        <Heading>Security Deposit Breakdown</Heading>
        <DetailCard
          rows={[
            ['Common Area charges', 44],
            ['In-unit charges', 33],
          ]}
        />
        <Card viewStyle={{ padding: 16 }}>
          <KeldButton title="Pay Now" active />
        </Card>
      </ScrollView>
    </View>
  )
}
