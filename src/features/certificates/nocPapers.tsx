/*
 * Builds the lists of papers that the sale and utility forms ask for, with template links taken
 * from the argument. Each paper has a number, a key and a title, and may have a label, detail,
 * link or hint. The number does not set the place in the list: among the sale papers 8 stands
 * before 7. Papers that do not apply are false at first and are dropped at the end, so a community
 * of type U gets 8 of the 11 sale papers.
 */
import { UPLOAD_FILE_SIZE_2_MB } from '@/core/config'
import { settings } from '@/core/settings'
import { theme } from '@/core/theme'
import { sampleNote, signatureNote } from '@/flows/certificates/notes'
import { asked, type Paper } from '@/flows/certificates/papers'
import { download, sample, type Templates } from '@/flows/certificates/templates'
import { CustomText } from '@/ui/CustomText'
import { openLink } from '@/ui/openLink'

/**
 * Returns a copy. The limit comes after the spread, so it replaces one that the paper already had.
 */
const small = (paper: Paper): Paper => ({ ...paper, limit: UPLOAD_FILE_SIZE_2_MB })
/**
 * Shared by the two clearances that must be for the owner's account, electricity and water as well
 * as cooling.
 */
const clearance = '(Owner account clearance)'

/** Owners in communities of type U give no clearances of their utilities, and have a buyer's form of their own. */
export const salePapers = (links: Templates, isTypeU: boolean) =>
  [
    !isTypeU &&
      asked(0, 'addCertificate', 'ADDC certificate (Owner Account Clearance)', {
        label: 'ADDC certificate',
        detail: clearance,
        link: sample(links.addc_sample_doc),
        hint: signatureNote,
      }),
    asked(1, 'titleDeed', 'Title Deed'),
    asked(2, 'passportFrontBuyer', 'Buyer Front side Passport/EID copy'),
    asked(3, 'passportBackBuyer', 'Buyer Back side Passport/EID copy'),
    asked(4, 'sellerFrontPassword', 'Seller Front side Passport/EID copy'),
    asked(5, 'sellerBackPassword', 'Seller Back side Passport/EID copy'),
    asked(6, 'mouUpload', 'MOU'),
    asked(8, 'assigServiCharge', 'Assignment of Service Charge seller', {
      label: 'Assignment of service charge seller',
      detail: '\n(Please ensure document is signed by both parties)',
      link: download(links.assignmentofServiceCharge),
      hint: signatureNote,
    }),
    asked(7, 'buyerInformation', 'OA Buyer Form', {
      detail: '\n(Please ensure document is signed by the buyer)',
      link: download(isTypeU ? links.personal_data_dub : links.keldra_buyer_info),
      hint: signatureNote,
    }),
    !isTypeU &&
      asked(9, 'districtColling', 'District Colling clearance (Owner Account Clearance)', {
        label: 'District cooling clearance',
        detail: clearance,
      }),
    !isTypeU && asked(10, 'gasClearance', 'Gas Clearance', { label: 'Gas clearance' }),
  ].flatMap((paper) => (paper ? [small(paper)] : []))

/**
 * Read once when the module loads, then used both as the text of the link and as its target, so
 * the two cannot differ.
 */
const { hassantukMail } = settings.saleNoc

/** The sale of a villa needs the certificate of its fire alarm too. */
export const villaPapers = (links: Templates) => [
  small(
    asked(12, 'hassuntuk', 'Hassantuk Certificate', {
      label: 'Hassuntuk Certificate',
      link: download(links.hass_cert_filename),
      hint: (
        <>
          Note: Please contact{' '}
          <CustomText
            role="link"
            onPress={() => void openLink(`mailto:${hassantukMail}`)}
            style={{ color: theme.colors.linkColor, textDecorationLine: 'underline' }}
          >
            {hassantukMail}
          </CustomText>{' '}
          for further assistance.
        </>
      ),
    }),
  ),
]

/**
 * The numbers start again at 0, so they would clash with those of the sale papers if the lists
 * were joined; the villa paper, with 12, would not. These papers do not pass through small and
 * keep whatever limit asked gives them.
 */
export const utilityPapers = (links: Templates) => [
  asked(0, 'titleDeed', 'Title Deed'),
  asked(1, 'addcClearance', 'ADDC Clearance (or latest ADDC Bill if rented)', {
    label: 'ADDC Clearance',
    detail: '(or latest ADDC Bill if rented)',
    link: sample(links.addc_sample_doc),
    hint: sampleNote,
  }),
  asked(2, 'ownerFrontDocEid', 'Owner EID/Passport Front side copy'),
  asked(3, 'ownerBackDocEid', 'Owner EID/Passport Back side copy'),
]
