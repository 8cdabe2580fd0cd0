import { sameId } from '@/core/records'
import { amount, mapped, record, type Id } from '@/core/shapes'
import type { Recheck } from '@/flows/details/useRecheck'
import { getCheque, ownerChequesActions } from '@/server/actions/finance'
import type { Asker } from './bodies'
import { ChequeList, isSelectable } from './cheques'

/** These cheques can still be replaced or postponed. */
export const areChangeable = ({ id_user, unit }: Asker, ids: readonly Id[]): Recheck => ({
  ask: getCheque,
  body: { id_user, id_property: unit.id_property },
  isOpen: mapped(ChequeList, ({ cheques }) =>
    ids.every((id) => cheques.some((cheque) => sameId(cheque.id, id) && isSelectable(cheque))),
  ),
})

/** The owner can still ask for the cheques that are held. */
export const areHeld = ({ id_user, unit }: Asker): Recheck => ({
  ask: ownerChequesActions,
  body: { id_user, id_property: unit.id_property },
  isOpen: mapped(record({ enable_cheque_req: amount }), ({ enable_cheque_req }) => enable_cheque_req !== 0),
})
