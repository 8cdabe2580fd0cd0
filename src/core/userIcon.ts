import { sameId, type UserRecord } from './records'
import { settings } from './settings'

const STAFF = 2

/** What the server stores for a user who never chose a picture. */
const NO_PICTURE = 'logo.png'

/** The picture beside a comment. Only the viewer's own is known; other residents get the default one. */
export function getUserIcon(
  authorType: UserRecord['id_user_type'],
  viewerType: UserRecord['id_user_type'],
  viewerIcon: UserRecord['user_icon'],
) {
  const { defaultUser, staffUser } = settings.pictures
  if (sameId(authorType, STAFF)) return { uri: staffUser }
  const ownIcon = sameId(authorType, viewerType) && viewerIcon !== NO_PICTURE && viewerIcon
  return { uri: ownIcon || defaultUser }
}
