/*
 * Builds the lists of papers for the Tawtheeq contract and the Tawtheeq NOC, one for each kind of
 * applicant. Lists with templates or samples are functions of the links, while the occupants'
 * papers need none and are a constant. The order of a list is the order of its entries, not of
 * their numbers. Where the wording on screen has to differ from the title, the label carries it
 * and the title stays as it is.
 */
import { sampleNote, signatureNote } from '@/flows/certificates/notes'
import { asked, optional, type Paper } from '@/flows/certificates/papers'
import { download, sample, type Templates } from '@/flows/certificates/templates'

/**
 * Serves as the whole options of a paper or is spread into them beside a link or detail.
 */
const signed = { hint: signatureNote }
const proofs = '(Ex: Cheques copies/Remitance advice/Bank slip etc.)'
/**
 * The contract's waiver names the owner as signer; the NOC's waiver below does not, and it has a
 * template of its own.
 */
const ownersWaiver = 'Tawtheeq “Waiver of Liability Form” signed by the owner'
const nocWaiver = 'Signed Tawtheeq NOC “Waiver of Liability Form”'

/**
 * The position is a parameter because the bill is numbered differently in each list: 3 for
 * tenants, 4 for owners and individuals, 5 for companies.
 */
const addcBill = (position: number, links: Templates) =>
  asked(position, 'addcBill', 'ADDC Bill', { link: sample(links.addc_sample_doc), hint: sampleNote })

/**
 * Returns a copy with the flag set, so it can be mapped over a finished list.
 */
const unmarked = (paper: Paper): Paper => ({ ...paper, isUnmarked: true })

// The contract

export const tenantPapers = (links: Templates) => [
  asked(0, 'eIDFrontSide', 'Tenant EID Front side copy'),
  asked(1, 'eIDBackSide', 'Tenant EID Back side copy'),
  asked(2, 'tenancyContract', 'Tenancy Contract signed with Owner', signed),
  addcBill(3, links),
  asked(4, 'coolingBill', 'District Cooling Bill'),
  asked(5, 'ownerFontSideCpy', 'Owner’s EID Front side copy', { label: "Owner's EID Front side copy" }),
  asked(6, 'ownerBackSideCpy', 'Owner’s EID Back side copy', { label: "Owner's EID Back side copy" }),
  asked(7, 'titleDeed', 'Title Deed'),
  asked(8, 'proofOfPayment', 'Proof of Payment', { detail: proofs }),
]

/**
 * The numbers go on from 9, after the tenant's 0 to 8, so both lists can be used together without
 * a clash. The marriage certificate is the only optional paper here.
 */
export const occupantPapers = [
  asked(9, 'occupantFrontEid', 'Occupants EID Front side copy'),
  asked(10, 'occupantBackEid', 'Occupants EID Back side copy'),
  asked(11, 'mariageCerticate', 'Occupant Marriage Certificate', { ...optional, detail: '(if applicable)' }),
].map(unmarked)

/**
 * The title deed has number 8 but stands before 6 and 7. Moving an entry therefore needs no new
 * number.
 */
export const ownerPapers = (links: Templates) => [
  asked(0, 'tenantsFrontEID', 'Tenant’s EID Front side copy'),
  asked(1, 'tenantsBackEID', 'Tenant’s EID Back side copy'),
  asked(2, 'ownersFrontEID', 'Owner’s EID Front side copy'),
  asked(3, 'ownersBackEID', 'Owner’s EID Back side copy'),
  addcBill(4, links),
  asked(5, 'coolingBill', 'District Cooling Bill'),
  asked(8, 'titleDeed', 'Title Deed'),
  asked(6, 'tenancyContract', 'Signed Tenancy Contract', signed),
  asked(7, 'waiverForm', ownersWaiver, { link: download(links.waiver_lib_form) }),
  asked(9, 'proofOfPayment', 'Proof of Payment', { detail: proofs, ...signed }),
]

/**
 * Shown in the order 0, 3, 2, 1. The waiver has the same title and template as in the owner's
 * list, but number 2 instead of 7.
 */
export const registrationPapers = (links: Templates) => [
  asked(0, 'ownersEID', 'Owner’s EID', { label: "Owner's EID" }),
  asked(3, 'titleDeed', 'Title Deed'),
  asked(2, 'waiverForm', ownersWaiver, { link: download(links.waiver_lib_form) }),
  asked(1, 'pmaForm', 'PMA Form'),
]

// The NOC

export const individualPapers = (links: Templates) => [
  asked(0, 'titleDeed', 'Title Deed'),
  asked(1, 'ownersEidFront', 'Owner’s EID Front side copy', { label: "Owner's EID Front side copy" }),
  asked(2, 'ownersEidBack', 'Owner’s EID Back side copy', { label: 'Owner`s EID Back side copy' }),
  asked(3, 'signedTawtheeqNoc', nocWaiver, { link: download(links.waiver_lib_form_noc), ...signed }),
  addcBill(4, links),
]

/**
 * Unlike the individual's papers, all of these are unmarked, the shared bill included.
 */
export const companyPapers = (links: Templates) =>
  [
    asked(0, 'authorizedLetter', 'Authorization Signatory Letter'),
    asked(1, 'visaCopy', 'Authorized Signatory ID, passport and visa copy'),
    asked(2, 'tradeLicense', 'Valid Trade License'),
    asked(3, 'authorizedPOA', 'Authorized Signatory POA', { label: 'Authorization Signatory POA' }),
    asked(4, 'tenancyContract', 'Signed Tenancy Contract'),
    addcBill(5, links),
    // The server knows this title with its two blanks.
    asked(6, 'waiverForm', 'Signed Tawtheeq  NOC “Waiver of Liability Form”', {
      label: nocWaiver,
      link: download(links.waiver_lib_form_noc),
      ...signed,
    }),
  ].map(unmarked)
