import { useRoute } from '@react-navigation/native'

/** What the screen was opened with. Any field may be missing. */
export const useParams = <Params extends object>() => (useRoute().params ?? {}) as Partial<Params>
