/*
 * Shows how many of the resident's service requests or reported issues are new, in progress and
 * closed. The prop picks a row of titles, server action and route; useWidget sends the request
 * built from the chosen homes and reads the answer by one shape. The three figures go to a
 * ServicesCard, and pressing it leads to the row's route.
 */
import { View } from 'react-native'
import { part, text } from '@/core/shapes'
import { useAreHomesKnown } from '@/flows/place/place'
import { feedback_action, services_action } from '@/server/actions/community'
import { useReturn } from '@/ui/hooks/useReturn'
import { go } from '@/ui/navigation/go'
import { Arriving, edge } from './Section'
import { ServicesCard, servicesCardHeight } from './ServicesCard'
import { useWidget } from './useWidget'

/** The fields of each answer end in its own word. */
const kinds = {
  srv: ['My Services', 'Total Services', services_action, 'ServiceRequest'],
  feedback: ['My Issues', 'Issue Reported', feedback_action, 'ReportAnIssue'],
} as const

/**
 * Holds the fields of both kinds, so the key that count puts together is found here whichever kind
 * is asked for.
 */
const Figures = part({
  total_new_srv: text,
  total_process_srv: text,
  total_close_srv: text,
  total_new_feedback: text,
  total_process_feedback: text,
  total_close_feedback: text,
})

/** How the resident's requests or reported issues stand. They may have changed on any other screen. */
export function Counts({ of: kind }: { of: keyof typeof kinds }) {
  const [title, graphTitle, creator, route] = kinds[kind]
  const areHomesKnown = useAreHomesKnown()
  const load = useWidget(
    creator,
    ({ communities, precincts, user }) => ({
      id_community_arr: communities,
      id_precinct_arr: precincts,
      id_user: user.id_user,
      ...(kind === 'srv' && { id_user_type: user.id_user_type }),
    }),
    Figures,
  )
  useReturn(load.reload)

  // Zeros must not pass for figures before the homes are known. The hooks stand above this line
  // because React needs them in the same order on each render.
  if (!areHomesKnown) return null
  // For the kind srv, count('new') reads total_new_srv. No data yet, or an empty or missing
  // figure, gives 0.
  const count = (state: 'new' | 'process' | 'close') => load.data?.[`total_${state}_${kind}`] || 0
  return (
    <Arriving title={title} load={load} height={servicesCardHeight}>
      <View style={{ marginHorizontal: edge }}>
        <ServicesCard
          title={title}
          graphTitle={graphTitle}
          status={{ newStatus: count('new'), inProgress: count('process'), closed: count('close') }}
          onPress={() => go(route)}
          testID={`Dashboard-${title}-`}
        />
      </View>
    </Arriving>
  )
}
