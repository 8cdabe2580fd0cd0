/*
 * Shows a storage contract with its documents and termination requests, and offers renewal or
 * termination where the contract allows it. The contract is loaded first, because the renewal and
 * document requests are built from its ids; the occupancy check depends only on the user. A retry
 * reloads the first three together so that the buttons agree with the contract on screen. The
 * modals sit beside the sheet, and one `open` state lets at most one of them show.
 */
import { useState } from 'react'
import { dateDifference, dateMonthYear } from '@/core/dates'
import { isOwner } from '@/core/roles'
import { amount, text, within } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { DetailCard, DetailSheet, Heading, StatusLine } from '@/flows/details/DetailSheet'
import { link } from '@/flows/details/values'
import {
  addStorageComment,
  storageBookingDetails,
  storeDocDownload,
  storeOccupantTenancy,
  storeRenewDetail,
} from '@/server/actions/storage'
import { reasonOf } from '@/server/words'
import { KeldButton } from '@/ui/buttons/KeldButton'
import type { DetailRow } from '@/ui/DetailRows'
import { ErrorText } from '@/ui/forms/ErrorText'
import { reloadAll, useLoad } from '@/ui/hooks/useLoad'
import { useSubmit } from '@/ui/hooks/useSubmit'
import { go } from '@/ui/navigation/go'
import { CommentModal } from '@/ui/sheets/CommentModal'
import { TryAgain } from '@/ui/TryAgain'
import {
  canTerminate,
  isRenewable,
  orDashes,
  StorageBooking,
  terminationStatus,
  titleOf,
  type DetailsProps,
  type StorageContract,
} from './bookings'
import { renewalOf } from '../storage/storage'
import { StorageContractModel } from './StorageContractModel'
import { StorageTerminationModel } from './StorageTerminationModel'

const day = (date: string) => orDashes(dateMonthYear(date))
/**
 * An empty flag stays empty and goes to `orDashes`; 'Y' gives the first wording and any other text
 * the second.
 */
const either = (flag: string, yes: string, no: string) => orDashes(flag && (flag === 'Y' ? yes : no))

function rowsOf(contract: StorageContract): DetailRow[] {
  const {
    renewal_booked_id: renews,
    is_terminate_requested: isEnding,
    key_handover_file_url: handover,
  } = contract
  // A row that does not apply becomes `false` in place of its pair. The move-in date needs a
  // contract that is not a renewal and is not ending, and the move-out date needs one that is
  // ending. For the booking type, an unread `renewal_booked_id` gives '--', 0 gives 'New' and a
  // positive id such as 12 gives 'Renewed'.
  return [
    ['Community', orDashes(contract.community_code)],
    ['Storage Name', orDashes(contract.storage_name)],
    ['User Name', orDashes(contract.first_name)],
    ['Rent per Year (AED)', orDashes(contract.rent)],
    ['Deposit (AED)', orDashes(contract.deposit)],
    ['Service Number', orDashes(contract.service_num)],
    ['Rent Paid (AED)', orDashes(contract.payable_amount)],
    ['Contract Start Date', day(contract.check_in)],
    ['Contract End Date', day(contract.check_out)],
    ['Contract Number', orDashes(contract.contract_number)],
    contract.is_short_term === '1'
      ? ['Duration', 'Short Term Renewal']
      : ['Duration (months)', orDashes(contract.duration)],
    renews === 0 && isEnding === 'N' && ['Contract Move In Date', day(contract.storage_movein_date)],
    ['Payment Status', either(contract.req_payment_status, 'Paid', 'Not Paid')],
    ['Contract Document Status', either(contract.is_contract_submitted, 'Submitted', 'Not Submitted')],
    ['Contract Termination Status', either(isEnding, 'Terminated', 'Not Terminated')],
    isEnding === 'Y' && ['Contract Move Out Date', day(contract.move_out_date)],
    ['Storage Number', orDashes(contract.storage_booking_number)],
    ['Purpose Of Use', orDashes(contract.description)],
    ['Booking Type', renews === undefined ? '--' : renews > 0 ? 'Renewed' : 'New'],
    ['Storage Key Handover Document', handover && link(handover, contract.key_handover_file_name)],
  ]
}

/** A storage contract with its papers, and the ways to extend or end it. */
export function StorageBookingDetails({ id, onClose, onChanged }: DetailsProps) {
  const user = useAppState((state) => state.user.data)
  // These identify the signed-in user, who need not be the `request_by` of the contract; the
  // renewal request uses the latter.
  const { id_user, id_user_type, id_role } = user
  const load = useLoad(
    storageBookingDetails,
    { id_booking: id, id_user_type, id_user_role: id_role, id_user },
    StorageBooking,
  )
  const booking = load.data
  const contract = booking?.booking_details
  // The empty object lets the ids be taken out before the contract has loaded. They are undefined
  // until then, so the requests below test `contract` itself.
  const { id_storage_booking, id_community_storage, id_unit, request_by, id_billing } = contract ?? {}

  // Null holds the request back until the contract is known. The answer is a number, and renewal
  // is offered only when it is exactly 1.
  const renewal = useLoad(
    storeRenewDetail,
    contract ? { id_storage_booking, id_unit, id_user: request_by, id_storage: id_community_storage } : null,
    within('renewal_storage', amount),
  )
  // Yields the address of the approved document as plain text; while it is empty, the whole
  // document section is left out, payment receipt included.
  const paper = useLoad(
    storeDocDownload,
    contract ? { id_billing, id_storage_booking } : null,
    within('url', text),
  )
  // Owners are not asked about a tenancy, so null is passed for them.
  const occupancy = useLoad(storeOccupantTenancy, isOwner(user) ? null : { requestor: id_user })
  // Only an actual 'fail' reply blocks renewal. A lost request proves nothing about the tenancy,
  // so it leaves the button usable. `reasonOf` draws the explanation on the disabled button from
  // the same reply.
  const hasMovedOut = !occupancy.lost && occupancy.reply?.status === 'fail'
  const comments = useSubmit(addStorageComment)

  // Nothing offers the upload of a contract or a comment at present.
  const [open, setOpen] = useState<'termination' | 'contract' | 'comment'>()
  const shut = () => setOpen(undefined)
  // Takes the place of the contract's own reload wherever a load is handed on, so that pulling
  // fresh data never updates the contract without its renewal and document. Occupancy is not part
  // of it.
  const reload = () => reloadAll([load, renewal, paper])
  // Closes the modal, then refreshes this sheet and tells the parent list, whose status for the
  // booking may have changed as well.
  const onSent = () => {
    shut()
    reload()
    onChanged()
  }

  // Renewal needs three things at once: `isRenewable`, the server's 1 and a load that has not
  // failed, since old data must not offer an action. The termination heading appears for past
  // requests or a possible new one, so the button never stands without it. The termination modal
  // stays mounted while there is a contract, but it is visible only as long as `canTerminate`
  // holds, so a reload that rules termination out also hides it.
  return (
    <>
      <DetailSheet
        title={titleOf(contract?.service_req_num)}
        onClose={onClose}
        load={{ ...load, reload }}
        subject={renewalOf(id_storage_booking)}
        firm
      >
        {booking && contract && (
          <>
            <StatusLine status={booking.storage_status} date={contract.created_at} />
            <DetailCard rows={rowsOf(contract)} />
            {paper.data ? (
              <>
                <Heading>Storage Contract Document Details</Heading>
                <DetailCard
                  rows={[
                    ['Contract Approved Document : ', link(paper.data, 'StorageContract')],
                    [
                      'Payment Receipt : ',
                      contract.receipt_url && link(contract.receipt_url, 'payment_receipt.pdf'),
                    ],
                  ]}
                >
                  {contract.d_status === 67 && (
                    <ErrorText>User not updated the storage contract document</ErrorText>
                  )}
                </DetailCard>
              </>
            ) : null}
            {(paper.lost || renewal.lost) && <TryAgain onPress={reload} />}
            {isRenewable(contract) && renewal.data === 1 && !load.failed && (
              <>
                <Heading>Storage Contract Renewal</Heading>
                <KeldButton
                  title="Renew Contract"
                  active
                  disabled={hasMovedOut}
                  disabledMessage={reasonOf(occupancy.reply)}
                  onPress={() =>
                    go('RenewalStorage', {
                      id_community_storage,
                      id_storage_booking,
                      id_unit,
                      id_user: request_by,
                    })
                  }
                />
              </>
            )}
            {(booking.contract_termination.length > 0 || canTerminate(booking)) && (
              <Heading>Storage Contract Termination</Heading>
            )}
            {booking.contract_termination.map((request, i) => (
              <DetailCard
                key={i}
                rows={[
                  [dateDifference(request.created_at), request.first_name],
                  ['Status : ', terminationStatus(request.status)],
                  ['Comment : ', orDashes(request.comments)],
                  ['Move Out Date : ', day(request.move_out_date)],
                ]}
              />
            ))}
            {canTerminate(booking) && !load.failed && (
              <KeldButton title="Terminate Contract" onPress={() => setOpen('termination')} />
            )}
          </>
        )}
      </DetailSheet>
      {booking && contract && (
        <StorageTerminationModel
          isVisible={open === 'termination' && canTerminate(booking)}
          load={{ ...load, reload }}
          contract={contract}
          onClose={shut}
          onSent={onSent}
        />
      )}
      {contract && open === 'contract' && (
        <StorageContractModel contract={contract} onClose={shut} onSent={onSent} />
      )}
      <CommentModal
        isVisible={open === 'comment'}
        closeModal={shut}
        submitComment={async (comment) =>
          (await comments.send({ id_storage_booking, id_user_type, id_user, comment })).ok
        }
      />
    </>
  )
}
