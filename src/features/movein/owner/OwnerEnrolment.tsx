/*
 * Enrols a unit owner in two stages on one page. The first shows only the email field and has the
 * address checked; a known address is pointed to the login, a new one opens the full form.
 * Submitting that form checks the address again, asks for the captcha, sends the body, and ends at
 * the login. `isNew` tells the stages apart and decides the fields, the button and what a submit
 * does. Choosing a unit runs beside this and may bring up a warning about its registered owner.
 */
import { useRef, useState } from 'react'
import { View } from 'react-native'
import { readAnswer } from '@/core/shapes'
import { useAppDispatch } from '@/core/store'
import { ownerEnrollAction } from '@/server/actions/moving'
import { direct } from '@/server/call'
import { getOwnerHistoryApi } from '@/server/requests/moving'
import { emailValidationApi } from '@/server/requests/signIn'
import { UnitDetailsModal, type UnitChoice } from '@/flows/place/UnitDetailsModal'
import { showResult } from '@/ui/dialogs/showResult'
import { emailRow, mustGive } from '@/ui/forms/commonRows'
import { FormFields, noFile, type FieldTable } from '@/ui/forms/FormFields'
import { useForm } from '@/ui/hooks/useForm'
import { go } from '@/ui/navigation/go'
import { passCaptcha, uploaded, useEnding } from '../endings'
import { fileHint, nameRules, phoneRow, poBoxRow, threeLetters, useNationalityRow } from '../fields'
import { missingIn } from '../Missing'
import { useEmailCheck } from '../useEmailCheck'
import { useLeaveGuard } from '../useLeaveGuard'
import { WizardPage } from '../WizardPage'
import { enrolmentBody, RegisteredOwner, type Owner } from './enrolment'
import { showMessage } from './showMessage'

const accNotFound =
  'An account for you has not been found. Please complete the requested details and a member of our team will be in touch'
const accFound =
  'Your request has been received. Your login details have been shared previously. You will receive a link to reset password at your registered email shortly.'

/** It names a stranger's address, which the store is not to keep. */
const askOwnerHistory = direct(getOwnerHistoryApi)

/** An owner files no move: once the address is known to be new, the title deed and an ID enrol them. */
export function OwnerEnrolment() {
  const dispatch = useAppDispatch()
  // One form serves both stages, so the address typed in the first is still there when the other
  // fields appear.
  const form = useForm({
    unit: { value: null as UnitChoice | null },
    email: {},
    name: {},
    phone: {},
    pobox: {},
    idNumber: {},
    city: {},
    nationality: {},
    agreementDate: {},
    titleDeed: noFile,
    emiratesId: noFile,
  })
  const { unit, email, name } = form.values
  // Goes from false to true once and is not set back, so there is no return to the first stage.
  const [isNew, setIsNew] = useState(false)
  const [isChoosingUnit, setIsChoosingUnit] = useState(false)
  const [isMarked, setIsMarked] = useState(false)
  // A ref, because `chooseUnit` reads it after an await, when a state value caught by its closure
  // would be out of date.
  const lastChoice = useRef<UnitChoice>(undefined)
  const address = useEmailCheck(emailValidationApi, { email }, { strict: true })
  const nationality = useNationalityRow()
  // No `failure` is passed, so `useEnding` tells a failed call with its own "Failed!" text.
  const send = useEnding({ ...uploaded, send: ownerEnrollAction })
  const release = useLeaveGuard(isNew)

  // Here 'success' means that the address is free to enrol, not that an account was found. Without
  // a verdict nothing changes. The name field has not been shown yet at this stage, so the letter
  // opens with "Dear user,".
  const verify = async () => {
    const verdict = await address.confirm()
    if (!verdict) return
    if (verdict === 'success') {
      // Set before the letter is awaited, so the full form opens whichever way the letter is
      // closed.
      setIsNew(true)
      await showMessage(name, accNotFound, 'Close')
    } else if (await showMessage(name, accFound, 'Login')) go('Login')
  }

  // The address can still be edited in the second stage, so the verdict from `verify` does not
  // carry over and is asked for again.
  const enrol = async () => {
    const verdict = await address.confirm()
    if (verdict === 'fail') return setIsMarked(true)
    // The captcha comes after the address check, so nobody has to solve it for an address that is
    // turned down.
    if (!verdict || !(await passCaptcha())) return
    const result = await send(enrolmentBody(form.values))
    // `useEnding` has already told the failure. Stopping here keeps the form filled in for another
    // try.
    if (!result) return
    // The guard is released only after an accepted enrolment, and before `go` leaves the page.
    release()
    await showResult(result)
    go('Login')
  }

  const chooseUnit = async (choice: UnitChoice) => {
    setIsChoosingUnit(false)
    // The unit is taken at once, before the history is asked for. A later warning informs the
    // owner but does not undo the choice.
    form.change({ unit: choice })
    lastChoice.current = choice
    const { ok, reply } = await dispatch(askOwnerHistory({ id_unit: choice.id_unit }))
    // Drops an answer that comes too late: if A is chosen and then B before A's reply, the ref
    // holds B and A's reply gives false. An empty text, for a unit without a registered owner,
    // ends here as well.
    const registered = ok && lastChoice.current === choice && readAnswer(RegisteredOwner, reply)
    if (!registered) return
    const warning = `Morlen needs to confirm if this unit really belongs to you with having the registered email id ${registered}. If this email is yours , try to sign in again.`
    await showMessage('Valued Owner', warning, 'Ok')
  }

  const emailId = { ...emailRow, label: 'Email ID' }
  const fields: FieldTable<Owner> = isNew
    ? {
        email: { ...emailId, ...address.row },
        name: { kind: 'text', label: 'Name', rules: nameRules },
        phone: phoneRow,
        pobox: poBoxRow,
        idNumber: {
          kind: 'text',
          label: 'Passport No/Emirates Id',
          rules: { ...threeLetters, maxLengthLetter: 16 },
        },
        city: { kind: 'text', label: 'City/Country', rules: { ...threeLetters, onlyAlpha: true } },
        nationality,
        agreementDate: { kind: 'date', label: 'Sales and Purchase Agreement Date', ...mustGive },
        titleDeed: { kind: 'file', label: 'Title Deeds', hint: fileHint, ...mustGive },
        emiratesId: { kind: 'file', label: 'Emirates ID', hint: fileHint, ...mustGive },
      }
    : { email: emailId }
  // The unit is chosen in a modal and has no row in `fields`, so it is added by hand, and only in
  // the second stage.
  const missing = [...(isNew && !unit ? ['Unit'] : []), ...missingIn(fields, form.values)]

  // With nothing missing, the stage decides between `verify` and `enrol`. Otherwise nothing is
  // sent, and in the second stage both the page and its fields are marked.
  const submit = () => {
    if (missing.length === 0) return void (isNew ? enrol() : verify())
    if (!isNew) return form.change({ email })
    setIsMarked(true)
    form.touchAll()
  }

  return (
    <>
      <WizardPage
        title="Register"
        action={isNew ? 'Submit' : 'Verify'}
        onSubmit={submit}
        missing={missing}
        isMarked={isMarked}
        unit={isNew ? { choice: unit, open: () => setIsChoosingUnit(true) } : undefined}
      >
        <View>
          <FormFields form={form} fields={fields} />
        </View>
      </WizardPage>
      <UnitDetailsModal
        isVisible={isChoosingUnit}
        closeModal={() => setIsChoosingUnit(false)}
        parentCallback={chooseUnit}
        userType="owner"
        restrictDubai
      />
    </>
  )
}
