import type { UnitRecord } from '@/core/records'

/** What is to be paid: a bill, or a transaction that the server has opened for a booking or a request. */
export interface Payment {
  /** The kind of booking or request. A bill has none. */
  title?: string
  paymentDetails?: Record<string, unknown>
  /** Ids and amount go back to the server as they came. */
  paymentBookings?: { id_user: unknown; transaction_id: unknown; amount?: unknown }
  /** Whose bill or booking it is, unless the app's current unit. Its precinct and community say how it can be paid. */
  unit?: UnitRecord
  /** Lets the user choose between wallet, card and other ways first. Without it the card page opens at once. */
  choice?: PaymentChoice
}

/** A payment whose way the user chooses. */
export type OpenPayment = Payment & { choice: PaymentChoice }

export interface PaymentChoice {
  /** A figure, as a number or as the server wrote it. */
  amount: unknown
  penalityAmount?: unknown
  isamenitysdpay?: 'Y' | 'N'
  isCalculateVat?: 'Y' | 'N'
  vat_percent?: number
  source?: 'accessPass'
  no_of_cards?: number
}

/** How a payment ended. After all but "dismissed" the amounts may have changed: load them again. */
export interface PaymentResult {
  status:
    | 'success'
    /** The card page, which opens only for what is not paid yet, ended without a payment. */
    | 'declined'
    /** It ended without a verdict: the user went back, or the connection was lost. Money may have moved. */
    | 'unknown'
    /** The user has told the office of a transfer, deposit or cheque. */
    | 'reported'
    /** The server has answered without a page for the transaction, which may never get one again. */
    | 'void'
    /** It could not begin, or the wallet's payment was refused. */
    | 'failed'
    /** Nothing was tried: the user closed the choice or took another way, or the precinct takes no bills online now. */
    | 'dismissed'
  /** Why, in the words of the gateway or the server. */
  message?: string
}

/** What the card page is opened with, by `pay` or by the name of its route. */
export interface PaymentHandoff extends Omit<Payment, 'choice' | 'unit'> {
  /** Told once how it ended, as a text and in full. The flag marks the gateway's own words. */
  getback?: (status: string, flag: 'customError' | undefined, result: PaymentResult) => void
}
