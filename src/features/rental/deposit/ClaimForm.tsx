/*
 * Collects a tenant's claim for the deposit: documents, bank details and consent. The refund read
 * from the server decides, through slotsOf and bankFieldsOf, which fields there are. fieldsOf
 * turns them into one table, which FormFields draws and isComplete tests against the values held
 * by useForm. A complete form is sent in the shape that claimBody gives it, and useRequest reports
 * how that went.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getFullUrl } from '@/core/addresses'
import { theme } from '@/core/theme'
import { Heading } from '@/flows/details/DetailSheet'
import { useRequest } from '@/flows/request/useRequest'
import { securityRefund } from '@/server/actions/services'
import { isGranted } from '@/server/words'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { CustomText } from '@/ui/CustomText'
import { requiredText } from '@/ui/forms/commonRows'
import { ErrorText } from '@/ui/forms/ErrorText'
import { FieldLabel } from '@/ui/forms/FieldLabel'
import { FormFields, isComplete, noFile, type Field, type FieldTable } from '@/ui/forms/FormFields'
import { TickField } from '@/ui/forms/TickField'
import { useForm } from '@/ui/hooks/useForm'
import { openLink } from '@/ui/openLink'
import type { UploadItem } from '@/ui/uploads/UploadItem'
import { refusalOf } from '../answers'
import { bankFieldsOf, claimBody, isUnclaimed, slotsOf, takesDocuments } from './refund'
import type { Claim, Refund, Slot } from './refund'

const ibanForm = 'uploads/documents/KLD-PM-F-020-BANK-TRANSFER-REQUEST.pdf'
const rules = { isRequired: true }

const terms = [
  'I confirm that all the information given, including my personal details and bank account details, is correct. Morlen makes payments to the bank account entered in the Morlen portal. Neither Morlen nor its affiliates, employees, officers or partners are liable for any claim or loss arising from incorrect personal or bank details that I have entered.',
  'If a payment has to be made again because the client gave incorrect personal or bank account information, AED 315 (VAT included) will be deducted as an administrative fee.',
]

/**
 * A slot that is on offer becomes a required file field, and after a rejection the server's reason
 * stands with it. Any other slot becomes a row that takes no input: it reads '(Approved)' when
 * approved and draws nothing otherwise.
 */
function documentRow(slot: Slot): Field<Claim, UploadItem | null> {
  const { name, label, first, isOffered, isRejected, isApproved } = slot
  if (isOffered)
    return {
      kind: 'file',
      label,
      rules,
      asterisk: name !== 'gas',
      detail: isRejected && <CustomText style={styles.rejected}>(Rejected-{first?.each_reason})</CustomText>,
    }
  return {
    show: () =>
      isApproved && (
        <View style={styles.done}>
          <FieldLabel>
            {label} <CustomText style={styles.approved}>(Approved)</CustomText>
          </FieldLabel>
        </View>
      ),
  }
}

/**
 * Builds the table anew for each render, documents first and bank details after them. The names
 * are the keys that the form's values are kept under, so each must also be among the starting
 * values in ClaimForm. Should both lists ever hold the same name, the later entry would replace
 * the earlier one.
 */
function fieldsOf(refund: Refund): FieldTable<Claim> {
  // This is false when the refund takes no documents, and the IBAN slot then has nothing above it.
  const download = takesDocuments(refund) && (
    <KeldButton
      title="Download IBAN Form"
      onPress={() => void openLink(getFullUrl(ibanForm, ''))}
      parentStyle={styles.download}
    />
  )
  const nationality: Field<Claim, string> = {
    kind: 'choice',
    options: refund.nationalities,
    liveSearch: true,
    startText: 'Search Nationality',
    errorText: requiredText,
  }
  // The keyboard is not to learn an account.
  const secret: Field<Claim, string> = { kind: 'text', autoComplete: 'off', autoCorrect: false }
  // Of the bank fields only nationality_id becomes a drop-down, and the others are texts with
  // autofill and correction turned off. All of them are required.
  return Object.fromEntries([
    ...slotsOf(refund).map((slot) => [
      slot.name,
      { ...documentRow(slot), above: slot.name === 'ibanForm' && download },
    ]),
    ...bankFieldsOf(refund).map(({ name, label }) => [
      name,
      { ...(name === 'nationality_id' ? nationality : secret), label, rules },
    ]),
  ])
}

interface ClaimFormProps {
  refund: Refund
  /**
   * Follows the third parameter of claimBody, so the two cannot drift apart.
   */
  ids: Parameters<typeof claimBody>[2]
  /** The refund has yet to be read anew, and may turn out to be claimed. */
  isStale: boolean
}

/** The clearances, the account that the deposit goes to, and the tenant's word that all of it is right. */
export function ClaimForm({ refund, ids, isStale }: ClaimFormProps) {
  // Every possible field starts out here, whether or not this refund asks for it, because the
  // refund can change on a reload while the form lives on.
  const form = useForm({
    electricity: noFile,
    cooling: noFile,
    gas: noFile,
    ibanForm: noFile,
    iban_number: {},
    account_number: {},
    account_holder_name: {},
    swift_code: {},
    nationality_id: {},
  })
  const [hasAgreed, setHasAgreed] = useState(false)
  // Stays true after the first press, so the hint near the button then comes and goes with isReady
  // as gaps are filled.
  const [hasTried, setHasTried] = useState(false)
  const fields = fieldsOf(refund)
  // Judged by the same table that is drawn, so a bank field the refund does not ask for is absent
  // from it and cannot hold the claim back.
  const isReady = isComplete(fields, form.values)
  // isGranted decides whether the claim was taken. A refusal is told in the server's words, or as
  // 'Failed' where it gave none.
  const request = useRequest({
    send: securityRefund,
    accepts: isGranted,
    accepted: () => ({ message: 'Your request is now being processed.' }),
    refused: refusalOf,
  })
  // Touching every field first lets errors show on those the user never entered. Consent is not
  // tested here, since the button stays disabled without it.
  const submit = () => {
    form.touchAll()
    setHasTried(true)
    if (isReady) void request(claimBody(refund, form.values, ids))
  }

  // The parts depend on different questions. The introduction needs documents or an unclaimed
  // refund, the button needs a refund that takes documents, and the terms are there in any case. A
  // stale refund keeps the button disabled, so that a claim already made is not sent again on the
  // strength of old data.
  return (
    <View>
      {(refund.sdDocuments.length > 0 || isUnclaimed(refund)) && (
        <View style={styles.text}>
          <Heading>Documents</Heading>
          <CustomText look="subTitle" style={styles.lines}>
            In order to process your security deposit refund and proceed with your move-out, please provide
            the requested documents below
          </CustomText>
        </View>
      )}
      <FormFields form={form} fields={fields} />
      <View style={styles.text}>
        <Heading>Terms and Conditions</Heading>
        {terms.map((paragraph) => (
          <CustomText key={paragraph} look="subTitle" style={styles.lines}>
            {paragraph}
          </CustomText>
        ))}
      </View>
      <TickField
        label="I understand and agree with the Terms and Conditions mentioned herein."
        value={hasAgreed}
        onChangeText={setHasAgreed}
      />
      {/* What is missing lies out of sight from here. */}
      {hasTried && !isReady && (
        <View style={styles.text}>
          <ErrorText>Please complete the fields marked above.</ErrorText>
        </View>
      )}
      {takesDocuments(refund) && (
        <KeldButton
          title="Submit"
          active
          disabled={!hasAgreed || isStale}
          onPress={submit}
          parentStyle={styles.submit}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  text: { gap: 8, marginBottom: 12 },
  lines: { lineHeight: 20 },
  done: { marginTop: 4, marginBottom: 12 },
  submit: { marginTop: 8 },
  download: { marginBottom: 16 },
  approved: { color: theme.colors.green },
  rejected: { color: theme.colors.red },
})
