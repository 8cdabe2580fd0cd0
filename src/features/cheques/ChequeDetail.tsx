/*
 * Shows the request behind a cheque in a sheet. One flag from requestOf says whether it is a
 * replacement or a postponement, and that flag chooses the title, the labels and the rows.
 */
import { dateMonthYear } from '@/core/dates'
import { DetailCard, DetailSheet } from '@/flows/details/DetailSheet'
import { requestOf, type Cheque, type ChequeList } from './cheques'

interface ChequeDetailProps {
  /**
   * The whole list is needed, because requestOf finds the request with its help.
   */
  list: ChequeList
  cheque: Cheque
  onClose: () => void
}

/** The request that a pending cheque waits for. */
export function ChequeDetail({ list, cheque, onClose }: ChequeDetailProps) {
  // The request may be missing. The sheet still opens then, with the number taken from the cheque
  // itself.
  const { isReplacement, request } = requestOf(list, cheque)
  return (
    <DetailSheet
      title={`Cheque ${isReplacement ? 'Replacement' : 'Postponement'}  Request`}
      onClose={onClose}
    >
      <DetailCard
        rows={[
          ['Bank', isReplacement ? request?.bank_name : request?.bank_id],
          ['Cheque Number', request?.cheque_number || cheque.cheque_number],
          [isReplacement ? 'Cheque Date' : 'Previous Date', dateMonthYear(request?.cheque_date)],
          !isReplacement && ['New Date', dateMonthYear(request?.new_date)],
          ['Requested Date', dateMonthYear(request?.created_on)],
          ['Status', request?.status],
          isReplacement && ['Track Shipment', request?.tracking_id || 'N/A'],
        ]}
      />
    </DetailSheet>
  )
}
