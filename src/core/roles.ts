/*
 * Tells owners from tenants, whether the role id is number or text.
 */
import { sameId, type UserRecord } from './records'

type Role = Pick<UserRecord, 'id_role'>

export const isOwner = ({ id_role }: Role) => sameId(id_role, 3)
export const isTenant = ({ id_role }: Role) => sameId(id_role, 4)
