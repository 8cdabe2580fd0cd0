/*
 * Gives the shape in which the server's reply about one tawtheeq request is read, and settles the
 * role in which its reader acts. The answer then travels with the user, the draft and the fees in
 * one context, from which the steps are built.
 */
import { sameId, type UserRecord } from '@/core/records'
import { isTenant } from '@/core/roles'
import { asIs, id, part, record, text, type Id, type Read } from '@/core/shapes'
import type { TawtheeqFees } from '@/flows/certificates/fees'
import type { Draft } from '../Kind'
import { Thread } from '../steps/thread'

export const TawtheeqAnswer = record({
  tawtheeq: part({
    id_service_category: text,
    level: id,
    status: id,
    reject_doc: text,
    pay_by_tenant: text,
    payment_addc: text,
    /** 1 where the fee for the ADDC's certificate is due. */
    addc: asIs,
    doc_step: asIs,
    id_precinct: id,
    id_unit: id,
  }),
  tawtheeq_documents: Thread,
  sc_outstanding: id,
  tawtheeq_addc_fees: asIs,
  addc_whomsoever_sample: text,
  roleDetails: part({ role_name: text }),
  id_role_twq: id,
})
export type TawtheeqAnswer = Read<typeof TawtheeqAnswer>

export interface TawtheeqContext {
  id?: Id
  answer: TawtheeqAnswer
  user: UserRecord
  draft: Draft
  fees: TawtheeqFees
}

/**
 * Compared as numbers with the role of a thread entry, of the user and of the request, so
 * actingRole turns the user's id_role into a number too.
 */
export const [owner, tenant] = [3, 4]

/** Somebody who signs in as a tenant may own the unit of this request. */
export const actingRole = ({ id_role_twq }: TawtheeqAnswer, user: UserRecord) =>
  isTenant(user) && sameId(id_role_twq, owner) ? owner : Number(user.id_role)
