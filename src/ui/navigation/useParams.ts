import { useRoute } from '@react-navigation/native'

const none = {}

/** What the screen was opened with, a new record each time. Any field may be missing. */
export const useParams = <Params extends object>() => (useRoute().params ?? none) as Partial<Params>
