/*
 * Lays out the present and proposed terms as rows of label and value, with the state of a letter
 * and its scan where the offer has them. Values are picked straight from the offer; the small
 * helpers above the component settle which figure, wording or view a row gets.
 */
import FileText from 'lucide-react-native/icons/file-text'
import { theme } from '@/core/theme'
import { DetailCard } from '@/flows/details/DetailSheet'
import { picture } from '@/flows/details/values'
import { openLink } from '@/ui/openLink'
import { Touch } from '@/ui/Touch'
import { money } from '../answers'
import type { Offer } from './offer'

const statusWords: Record<string, string> = { 57: 'Pending', 60: 'IN-progress', 61: 'Closed', 66: 'Approved' }

/**
 * The code may come as a number or a text, hence `String`: 61 and "61" both read as Closed. A code
 * that is not listed, null included, reads as Cancelled.
 */
const reviewOf = (status: unknown) =>
  'LOI details has been reviewed by PM admin and it is ' +
  (status === '66' ? 'approved.' : (statusWords[String(status)] ?? 'Cancelled'))

/**
 * A PDF gets an icon that opens the address, and anything else is drawn as a picture. The test is
 * case-sensitive and looks anywhere in the address, so text after the extension does no harm.
 */
const scan = (address: string) =>
  address.includes('.pdf') ? (
    <Touch
      onPress={() => void openLink(address)}
      accessibilityRole="link"
      accessibilityLabel="LOI Scan Copy"
      style={{ alignSelf: 'flex-start', paddingVertical: 4 }}
    >
      <FileText size={36} color={theme.colors.metalicGold} />
    </Touch>
  ) : (
    picture(address)
  )

/**
 * A response above zero wins over the proposal. With a proposed 50000, a response of 0 or none
 * gives 50000, and a response of 48000 gives 48000.
 */
const revised = (response = 0, proposed?: number) => (response > 0 ? response : proposed)

interface SummaryProps {
  offer: Offer
  /** The tenant is about to ask for other terms, and is reminded of what was asked for before. */
  asksAgain: boolean
}

/** The present terms beside the proposed ones. */
export function Summary({
  offer: { userDetails: terms, propertyUsers, reasons_details },
  asksAgain,
}: SummaryProps) {
  // Adds two rows to the middle of the list; the same reason and value stand at its end in either
  // case.
  const reminds = asksAgain && terms.is_agreed_to_renew !== 2
  return (
    <DetailCard
      rows={[
        ['Current Annual Rent(AED)', terms.existing_rent && money(terms.existing_rent)],
        ['Current Installments', terms.existing_installments],
        ['Security Deposit(AED)', propertyUsers.security_deposit && money(propertyUsers.security_deposit)],
        ['Proposed Annual Rent(AED)', money(revised(terms.response_rent, terms.current_rent))],
        ['Proposed Installments', revised(terms.response_installments, terms.current_installments)],
        reminds && ['Rejection Reason', reasons_details.rejection_reason],
        reminds && ['Rejection Value', reasons_details.value],
        ['LOI Amount', money(terms.loi_amount || undefined)],
        terms.renewal_choice === '2' && ['LOI Service Request', reviewOf(terms.sr_status)],
        ['LOI Scan Copy', terms.loi_image && scan(terms.loi_image)],
        ['Remarks', terms.remarks],
        ['Reason', reasons_details.rejection_reason],
        ['Value', reasons_details.value],
      ]}
    />
  )
}
