/*
 * Shows an owner the terms of a tenancy due for renewal and, while it is open, the card to answer
 * it. useLoad fetches the record for the signed-in user, Contract hands it to the render function,
 * and stageOf picks between a note and the card. Nothing here records that an answer was sent: the
 * card calls load.reload, and the stage follows from the record that is read next.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useNavigation } from '@react-navigation/native'
import { dateMonthYear, daydifference } from '@/core/dates'
import { useAppDispatch, useAppState } from '@/core/store'
import { DetailCard } from '@/flows/details/DetailSheet'
import { useResume } from '@/flows/details/useResume'
import { ownerRentalDetails } from '@/server/actions/rental'
import { selectCommunity } from '@/server/session/choose'
import { granted } from '@/server/words'
import { Bar } from '@/ui/Bar'
import { CustomText } from '@/ui/CustomText'
import { NavFilterButton } from '@/ui/filter/NavFilterButton'
import { UnitFilter } from '@/ui/filter/UnitFilter'
import { useUnitFilter } from '@/ui/filter/useUnitFilter'
import { isStale, useLoad } from '@/ui/hooks/useLoad'
import { useKeptSelection } from '@/ui/hooks/useSelection'
import { Note } from '@/ui/Note'
import { money } from '../answers'
import { Contract } from '../Contract'
import { ownerOf, stageOf, Tenancy } from './proposal'
import { ProposalCard, submitted } from './ProposalCard'

/**
 * Made once outside the component, so that useLoad is handed the same shape on every render.
 */
const Due = granted(Tenancy)

/** The remark that the server makes of every renewal. */
const routineRemark = '120 days renewal notification to owner.'

/**
 * A deposit or existing rent of 0 is passed to money as undefined, just like one that is not
 * given. Rows that do not apply are passed as false.
 */
function Terms({ userDetails: terms, propertyUsers: { end_date, security_deposit } }: Tenancy) {
  const expiry = dateMonthYear(end_date)
  // Both proposed rows depend on the rent: instalments without a rent above 0 are not shown.
  const isProposed = (terms.response_rent ?? 0) > 0
  return (
    <DetailCard
      rows={[
        ['Unit Number', terms.unit_name],
        ['Rental Expiry', expiry && `${expiry}  (${daydifference(end_date)} days)`],
        ['Security deposit (AED)', money(security_deposit || undefined)],
        ['Current Annual Rent (AED)', money(terms.existing_rent || undefined)],
        ['Current Installments', terms.existing_installments],
        isProposed && ['Proposed Annual Rent (AED)', money(terms.response_rent)],
        isProposed && ['Proposed Installments', terms.response_installments],
        terms.remarks !== routineRemark && ['Remarks', terms.remarks],
      ]}
    />
  )
}

/** An owner answers for a tenancy that runs out. The server knows which one: no unit is named. */
export default function OwnerRental() {
  const { goBack } = useNavigation()
  const dispatch = useAppDispatch()
  const user = useAppState((state) => state.user.data)
  const { openFilter, filter } = useUnitFilter()
  const load = useLoad(ownerRentalDetails, ownerOf(user), Due)
  useResume(load.reload)

  const { community } = useKeptSelection()
  // Copies the kept community into the store, again whenever it changes. Without one nothing is
  // dispatched, and the store keeps what it has.
  useEffect(() => {
    if (community) dispatch(selectCommunity(community))
  }, [dispatch, community])

  return (
    <View style={styles.screen}>
      <Bar>
        <NavFilterButton onBackPress={goBack} openFilter={openFilter} />
        <CustomText look="headH4" role="heading" style={styles.title}>
          Rent Renewal
        </CustomText>
      </Bar>
      <Contract load={load}>
        {(tenancy) => {
          // The stage may be undefined, and then the terms stand alone. The card is keyed by the
          // tenancy's id: another tenancy gets a fresh card, while a reload of the same one keeps
          // what the owner has typed.
          const stage = stageOf(tenancy)
          return (
            <>
              <Terms {...tenancy} />
              {stage === 'submitted' && <Note framed>{submitted}</Note>}
              {stage === 'declined' && <Note framed>Tenant has rejected to renew</Note>}
              {stage === 'open' && (
                <ProposalCard
                  key={tenancy.userDetails.id}
                  tenancy={tenancy}
                  isStale={isStale(load)}
                  onSent={load.reload}
                />
              )}
            </>
          )
        }}
      </Contract>
      <UnitFilter {...filter} />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  title: { marginTop: 4, marginBottom: 12, marginHorizontal: 20 },
})
