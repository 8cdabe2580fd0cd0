/*
 * Asks for a new day for each chosen cheque and shows what the postponement costs. The days live
 * in one map keyed by cheque id; merged into the cheques they give the rows, and both the body
 * that asks for the charge and the one that is submitted are built from those rows. The day fields
 * wait for the first load, whose data helps set the window of days they offer.
 */
import { useState } from 'react'
import { mapped, text, within, type Id } from '@/core/shapes'
import { useRecheck } from '@/flows/details/useRecheck'
import { getPostponeCharges, postponeCheque, submitPostpone } from '@/server/actions/finance'
import { indexed } from '@/server/request'
import { requiredText } from '@/ui/forms/commonRows'
import { DateField } from '@/ui/forms/DateField'
import { showFirstFault } from '@/ui/forms/FieldScroll'
import { useLoad } from '@/ui/hooks/useLoad'
import { Loader } from '@/ui/Loader'
import { TryAgain } from '@/ui/TryAgain'
import { postponementBody, postponementChargeBody } from './bodies'
import type { RequestSheetProps } from './ChequeReplaceModal'
import { NewDates, postponementWindow } from './cheques'
import { Bill, ChequeSheet, ChosenCheque } from './ChequeSheet'
import { quoted } from './quoted'
import { areChangeable } from './rechecks'
import { useChequeRequest } from './useChequeRequest'

const Postponed = within('postp', NewDates)
/**
 * An empty amount is turned into undefined, so it doesn't pass for a charge that was quoted.
 */
const Charge = mapped(within('amount', text), (charge) => charge || undefined)

/** Asks for cheques to be paid in on later days. Hidden, it keeps the days that were chosen. */
export function ChequePostponModal({ asker, cheques, ids, onDone, ...sheet }: RequestSheetProps) {
  const postponed = useLoad(postponeCheque, { id_user: asker.id_user, ...indexed('cheque', ids) }, Postponed)
  const [days, setDays] = useState<Partial<Record<Id, string>>>({})
  const [wasHandedIn, setWasHandedIn] = useState(false)
  // A cheque without a chosen day gets an undefined postDate. With days chosen for one of two
  // cheques, the second row keeps isReady false.
  const rows = cheques.map((cheque) => ({ ...cheque, postDate: days[cheque.id] }))

  // Built from the current rows, so a changed day changes what is asked. While there is no body,
  // the bill quotes '0' and ignores charge.data.
  const chargeBody = postponementChargeBody(asker, rows)
  const charge = useLoad(getPostponeCharges, chargeBody, Charge)
  const recheck = useRecheck(areChangeable(asker, ids))
  const request = useChequeRequest({
    send: submitPostpone,
    title: 'CheckPostpone',
    field: 'payment_trans_id',
    accepted: () => ({ message: 'Cheque Postponement  Success' }),
    failed: 'Cheque Postponement Failed',
    about: ids,
    onResume: recheck.askAgain,
    onDone,
  })
  // Also true for no rows at all, but the sheet then shows its empty message instead of the
  // button.
  const isReady = rows.every(({ postDate }) => postDate)
  const submit = () => {
    if (isReady) return request(postponementBody(asker, rows))
    // From here on the day fields count as touched, so the ones left empty show their error.
    setWasHandedIn(true)
    showFirstFault()
  }

  return (
    <ChequeSheet {...sheet} title="Cheque Postpone" isEmpty={!rows.length}>
      {postponed.loading ? (
        <Loader />
      ) : (
        <>
          {rows.map((row, i) => (
            <ChosenCheque key={row.id} cheque={row} index={i}>
              <DateField
                label="Postponement Date"
                asterisk
                {...postponementWindow(row, postponed.data)}
                value={row.postDate}
                onChangeText={(day) => setDays({ ...days, [row.id]: day })}
                valid={Boolean(row.postDate)}
                touched={wasHandedIn}
                errorText={requiredText}
              />
            </ChosenCheque>
          ))}
          {charge.failed && !charge.loading && <TryAgain onPress={charge.reload} />}
          <Bill
            charges={[['Postponement Charge :', quoted(chargeBody ? charge.data : '0', charge.loading)]]}
            action="Submit"
            isReady={isReady}
            recheck={recheck}
            onSubmit={submit}
          />
        </>
      )}
    </ChequeSheet>
  )
}
