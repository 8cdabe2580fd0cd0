/*
 * Decides for a chosen unit whether a certificate form may open. Each check has two halves: ask
 * queries the server, and judge turns what was found into a verdict with a form, a notice or a
 * question left unanswered. Both halves are thunks, so they read the signed-in user from the store
 * at the moment they run. The sale and utility checks come from one builder, while the two
 * Tawtheeq checks share the account lookup and the request for a blank waiver.
 */
import type { ServerReply, UnitRecord } from '@/core/records'
import { isOwner, isTenant } from '@/core/roles'
import { id, read, readAnswer, text, within, type Id } from '@/core/shapes'
import type { Thunk } from '@/core/store'
import { whole } from '@/flows/certificates/fees'
import { uaePass } from '@/flows/certificates/Question'
import { checkNocUtExists } from '@/server/actions/noc'
import {
  checkJointOwner,
  checkRegisterTawtheeqAccountNOC,
  checkRegTAcc,
  generateTawtheeqWaiverlibFormApiAction,
  tawtheeqAddUnitOwnernoAction,
} from '@/server/actions/tawtheeq'
import { isSuccess } from '@/server/call'
import { showNotice } from '@/ui/dialogs/showNotice'
import { ask } from './dialogs'
import type { UnitCheck } from './useUnitCheck'

const words = {
  submitted: 'There is a request already submitted for this unit.',
  requested:
    'Tawtheeq contract request is already requested for this unit. Please check in My services requests.',
  askAdm:
    'This unit is not registered under Morlen Tawtheeq account and please contact ADM for further action.',
  askOwner: 'The unit is not registered in Tawtheeq under Morlen account, please contact your owner.',
  askTenant: 'Please contact your tenant for the request.',
  notParty: 'Only the owner or the tenant of a unit can ask for its Tawtheeq contract.',
  register:
    'Your tenant has requested Tawtheeq contract and the unit is not registered in Tawtheeq under Morlen account, would you like to use our Tawtheeq services? ',
}

/**
 * The returned notice repeats the sentence of the dialog, so that it can still be read on the form
 * once the dialog is gone.
 */
async function turnAway(notice: string) {
  await showNotice('warning', notice)
  return { notice }
}

/** A unit has one open request of a kind at a time. A check that fails holds nobody up. */
const noOpenRequest = (
  service_category: number,
  isOpen: (reply: ServerReply) => boolean,
): UnitCheck<boolean, true> => ({
  // isOpen makes a boolean of whatever came back, so this half never gives undefined, which
  // useUnitCheck would take for a silent server.
  ask: (unit) => async (dispatch, getState) => {
    const { id_user } = getState().user.data
    const { reply } = await dispatch(
      checkNocUtExists({ id_unit: unit.id_property, service_category, id_user }),
    )
    return isOpen(reply)
  },
  judge: (isTaken) => async () => (isTaken ? turnAway(words.submitted) : { form: true }),
})

/**
 * The status is compared as text, so a numeric 57 counts like '57'. Every other status lets the
 * form open.
 */
export const saleCheck = noOpenRequest(37, ({ data }) =>
  ['57', '60'].includes(read(within('status', text), data)),
)
/**
 * Here the reply must be a success and carry something: null, 0 or an empty text in data means
 * that no request is open.
 */
export const utilityCheck = noOpenRequest(39, (reply) => isSuccess(reply) && Boolean(reply.data))

/** What the firm's Tawtheeq account says of a unit. */
const [unregistered, registered, requested] = ['0', '1', '2']

/**
 * Runs either account lookup, as both take the same four ids. A failed reply gives undefined,
 * which stays distinct from the '0' of an unregistered unit.
 */
const accountOf =
  (check: typeof checkRegTAcc, unit: UnitRecord, id_role?: Id): Thunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    const { reply } = await dispatch(
      check({
        id_unit: whole(unit.id_property),
        id_user: whole(getState().user.data.id_user),
        id_role: whole(id_role),
        id_precinct: whole(unit.id_precinct),
      }),
    )
    return isSuccess(reply) ? readAnswer(text, reply) : undefined
  }

/** The server writes the blank waiver for a unit when it is asked to. */
const prepareWaiver = ({ id_property }: UnitRecord) =>
  generateTawtheeqWaiverlibFormApiAction({ id_unit: whole(id_property) })

export const tawtheeqNocCheck: UnitCheck<string, true> = {
  ask: (unit) => (dispatch, getState) => {
    // Not awaited, so a slow or refused waiver does not delay the check.
    void dispatch(prepareWaiver(unit))
    // The role is that of the signed-in user, whereas contractCheck first asks for the role on
    // this very unit.
    return dispatch(accountOf(checkRegisterTawtheeqAccountNOC, unit, getState().user.data.id_role))
  },
  judge: (account) => async () =>
    account === registered
      ? { form: true }
      : turnAway(account === requested ? words.requested : words.askAdm),
}

/** Somebody may own one unit and rent another: the role on this one chooses the form. */
export interface ContractForm {
  of: 'tenant' | 'owner' | 'registration'
  id_role: Id
}

export const contractCheck: UnitCheck<{ id_role: Id; account: string }, ContractForm> = {
  ask: (unit) => async (dispatch, getState) => {
    void dispatch(prepareWaiver(unit))
    const { id_user } = getState().user.data
    // This has to come first, because the account lookup below sends the role that it finds.
    const { ok, reply } = await dispatch(checkJointOwner({ id_user, id_unit: unit.id_property }))
    const id_role = ok ? readAnswer(within('id_role', id), reply) : undefined
    if (!id_role) return undefined
    const account = await dispatch(accountOf(checkRegTAcc, unit, id_role))
    return account === undefined ? undefined : { id_role, account }
  },
  judge:
    ({ id_role, account }, unit) =>
    async (dispatch, getState) => {
      const owns = isOwner({ id_role })
      // Tested before the role, so '2' turns away owner, tenant and anybody else alike.
      if (account === requested) return turnAway(words.requested)
      if (account === registered) {
        if (owns) return { form: { of: 'owner', id_role } }
        if (!isTenant({ id_role })) return { notice: words.notParty }
        const answer = await ask(uaePass.question)
        if (!answer) return { unanswered: 'user' }
        return answer === 'yes' ? { form: { of: 'tenant', id_role } } : turnAway(uaePass.missing)
      }
      // An unknown account, say '3', ends in an empty verdict: no form and no notice.
      if (account !== unregistered) return {}
      if (!owns) return turnAway(words.askOwner)

      const answer = await ask(words.register)
      if (!answer) return { unanswered: 'user' }
      if (answer === 'yes') return { form: { of: 'registration', id_role } }
      // The notice comes first and the request after it. The request is not awaited, so its
      // outcome cannot change the verdict.
      const verdict = await turnAway(words.askTenant)
      void dispatch(
        tawtheeqAddUnitOwnernoAction({
          id_unit: whole(unit.id_property),
          id_community: whole(unit.id_community),
          id_user: whole(getState().user.data.id_user),
          id_role: whole(id_role),
        }),
      )
      return verdict
    },
}
