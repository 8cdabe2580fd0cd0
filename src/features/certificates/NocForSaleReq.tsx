/*
 * Lets an owner request the certificate needed to sell a unit, with the buyer's details and the
 * required papers. The chosen place drives the screen: the community's owner type selects the
 * guide, the fee and the sale papers, and the villa flag adds a second group of papers. The unit
 * check supplies that place, and the shared certificate form receives the fields, the debts to
 * look up and the request to send. On sending, both groups of papers and their files are merged
 * into one body.
 */
import { StyleSheet, View } from 'react-native'
import type { ServerReply } from '@/core/records'
import { settings } from '@/core/settings'
import { readAnswer, text, within } from '@/core/shapes'
import { getAppFont, theme } from '@/core/theme'
import { FeeLine } from '@/flows/certificates/FeeLine'
import { feeLine } from '@/flows/certificates/fees'
import { useTemplates } from '@/flows/certificates/templates'
import { placeOf, useHomes } from '@/flows/place/place'
import { nocForSaleRequest } from '@/server/actions/noc'
import { CustomText } from '@/ui/CustomText'
import { mobileRow } from '@/ui/forms/commonRows'
import { noDocuments } from '@/ui/forms/FormFields'
import { useForm } from '@/ui/hooks/useForm'
import { useKeptSelection } from '@/ui/hooks/useSelection'
import { openLink } from '@/ui/openLink'
import { saleBody } from './bodies'
import { CertificateForm } from './CertificateForm'
import { saleCheck } from './checks'
import { saleCharges } from './debts'
import { salePapers, villaPapers } from './nocPapers'
import { useUnitCheck } from './useUnitCheck'
import { nocWords } from './words'

const debtWords = {
  // The server's message is shown if the reply has one; an absent or empty message falls through
  // to the fixed text, hence `||` and not `??`.
  paid: (order: ServerReply) => readAnswer(within('msg', text), order) || 'Success!',
  failed: 'Request Failed',
}

const Guide = ({ address }: { address: string }) => (
  <View style={styles.guide}>
    <CustomText look="headH6" role="heading" style={getAppFont('SemiBold')}>
      Selling your Unit ?
    </CustomText>
    <CustomText look="body" style={styles.words}>
      Please click
      <CustomText role="link" onPress={() => void openLink(address)} style={styles.link}>
        {' here '}
      </CustomText>
      for a detailed guide for Sale NOC issuance process
    </CustomText>
  </View>
)

/** An owner who sells asks for the certificate that nothing speaks against it. */
export default function NocForSaleReq() {
  // The villa papers have a field of their own so that the fee line can stand between them and the
  // sale papers; the two sets of files meet again in the body.
  const form = useForm({
    buyer_name: {},
    buyer_email: {},
    buyer_phone: {},
    files: noDocuments,
    villaFiles: noDocuments,
    agrees: { value: false },
  })
  // The unit already selected in the app becomes the starting place, so the owner need not pick it
  // again.
  const start = placeOf(useHomes(), useKeptSelection().unit)
  // Resetting on another unit keeps buyer details and files entered for one unit from being sent
  // with the next.
  const checked = useUnitCheck(saleCheck, { start, onOtherUnit: form.reset })
  const links = useTemplates()

  const { values } = form
  const { community, precinct, unit } = checked.place
  // Stays false while no community is chosen, so the other guide and fee are the default.
  const isTypeU = community?.owner_type === 'U'
  const papers = salePapers(links, isTypeU)
  // The precinct's flag takes precedence, and the unit's counts only where the precinct gives
  // none. A precinct that says 'N' therefore hides the villa papers even if the unit says 'Y'.
  const ofVilla = (precinct?.is_villa ?? unit?.is_villa) === 'Y' ? villaPapers(links) : []
  // Display only: `saleBody` does not take this figure. The computed key in the fields puts the
  // line above the villa papers for owner type U and below them otherwise.
  const fee = <FeeLine>{feeLine(isTypeU ? '525.00' : '1,050.00', 'NOC clearance')}</FeeLine>
  return (
    <CertificateForm
      {...nocWords}
      title="NOC for Unit Sale Request"
      checked={checked}
      guide={<Guide address={isTypeU ? settings.saleNoc.guideU : settings.saleNoc.guide} />}
      ledger={saleCharges}
      debtWords={debtWords}
      form={form}
      fields={{
        buyer_name: {
          kind: 'text',
          label: 'Buyer Name',
          autoCapitalize: 'words',
          rules: { isRequired: true, minLengthLetter: 3, isName: true },
        },
        buyer_email: {
          kind: 'text',
          label: 'Buyer Email Address',
          asterisk: true,
          keyboardType: 'email-address',
          autoCapitalize: 'none',
          rules: { isEmail: true },
        },
        buyer_phone: mobileRow('Buyer Contact Number'),
        files: { kind: 'documents', rows: papers },
        villaFiles: { kind: 'documents', rows: ofVilla, [isTypeU ? 'above' : 'below']: fee },
        agrees: {
          kind: 'tick',
          label: 'I accept the NOC Terms and Condition',
          words:
            'I hereby confirm that I have understood the terms and conditions mentioned herein and I agree to abide by the Community Rules.',
          rules: { isRequired: true },
        },
      }}
      send={nocForSaleRequest}
      body={(unit, user) =>
        saleBody(
          { unit, user, papers: [...papers, ...ofVilla], files: { ...values.files, ...values.villaFiles } },
          values,
        )
      }
    />
  )
}

const styles = StyleSheet.create({
  guide: {
    gap: 4,
    marginBottom: 16,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: theme.colors.borderColor,
  },
  words: { lineHeight: 20 },
  link: { color: theme.colors.linkColor, ...getAppFont('SemiBold') },
})
