/*
 * Puts together the refund screen for the selected unit. The reply is read as a Refund, Contract
 * deals with waiting, refusals and a missing unit, and the function inside it spreads the refund
 * over the dates, the claim form, the inspection and the progress note. useReturn is given the
 * reload, and while the data is stale both Submit and Pay Now are disabled.
 */
import { View } from 'react-native'
import { mmDateYear } from '@/core/dates'
import { useAppState } from '@/core/store'
import { DetailCard } from '@/flows/details/DetailSheet'
import { getSSDdetails } from '@/server/actions/services'
import { granted } from '@/server/words'
import { isStale, useLoad } from '@/ui/hooks/useLoad'
import { useReturn } from '@/ui/hooks/useReturn'
import { useKeptSelection } from '@/ui/hooks/useSelection'
import { useParams } from '@/ui/navigation/useParams'
import { Note } from '@/ui/Note'
import { TopBar } from '@/ui/TopBar'
import { Contract } from '../Contract'
import { ClaimForm } from './ClaimForm'
import { Inspection } from './Inspection'
import { progressOf, Refund } from './refund'

/**
 * Built once outside the component, so each render hands useLoad the same shape.
 */
const Details = granted(Refund)

/** A tenant who moves out claims the deposit back, and follows the claim. */
export default function SecurityDepositRefund() {
  const { title = 'Security Deposit Refund' } = useParams<{ title: string }>()
  const id_user = useAppState(({ user }) => user.data.id_user)
  const { unit } = useKeptSelection()
  // Used for the load and again for the claim, so a claim goes out for the very unit whose refund
  // is shown. Without a unit, id_unit is undefined, and null is passed to useLoad instead.
  const ids = { id_user, id_unit: unit?.id_property }
  const load = useLoad(getSSDdetails, unit ? ids : null, Details)
  // What was due may have been paid meanwhile.
  useReturn(load.reload)
  return (
    <View style={{ flex: 1 }}>
      <TopBar title={title} />
      <Contract load={load}>
        {(refund) => {
          // Comes out empty when there is nothing to tell, and then no note is drawn.
          const progress = progressOf(refund)
          return (
            <>
              <DetailCard
                rows={[
                  ['Tenancy Start Date', mmDateYear(refund.userDetails.start_date)],
                  ['Tenancy End Date', mmDateYear(refund.userDetails.end_date)],
                  ['Move Out Date & Time', refund.movingDetails.moveout_time || '---'],
                ]}
              />
              <ClaimForm refund={refund} ids={ids} isStale={isStale(load)} />
              {refund.show_deficit === 1 && (
                <Inspection refund={refund} id_unit={ids.id_unit} isStale={isStale(load)} />
              )}
              {progress && <Note framed>{progress}</Note>}
            </>
          )
        }}
      </Contract>
    </View>
  )
}
