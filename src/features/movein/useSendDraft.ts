import { StackActions, useNavigation, useRoute } from '@react-navigation/native'
import { logMilestone } from '@/platform/attribution'
import { readableAt } from '@/core/addresses'
import { settings } from '@/core/settings'
import { useAppDispatch } from '@/core/store'
import { agreeToTerms } from '@/flows/request/agreeToTerms'
import { useBackToRequests } from '@/flows/request/useBackToRequests'
import { selectUnit } from '@/server/session/choose'
import { showResult } from '@/ui/dialogs/showResult'
import { useKeptSelection } from '@/ui/hooks/useSelection'
import { go } from '@/ui/navigation/go'
import { useClose } from '@/ui/navigation/useClose'
import type { Sender } from './bodies'
import type { Draft, Mode } from './draft'
import { endingOf, passCaptcha, useEnding } from './endings'
import { moveInTermsHtml } from './moveInTermsHtml'

/** The way of a complete draft: captcha, terms, send, tell, leave. `onEnd` is told before the screen is left. */
export function useSendDraft(draft: Draft, sender: Sender, onEnd: () => void) {
  const ending = endingOf(draft, sender)
  const send = useEnding(ending)
  const dispatch = useAppDispatch()
  const { unit: home } = useKeptSelection()
  const navigation = useNavigation()
  const { key } = useRoute()
  const close = useClose()
  const backToRequests = useBackToRequests()

  const waysOut: Record<Mode, () => void> = {
    register: () => go('Login'),
    // The list of requests, which mostly lies beneath, is that of the current unit.
    moveIn: () => {
      close()
      dispatch(selectUnit(draft.unit?.id_unit))
    },
    within: () => backToRequests(home?.id_property),
    // The choice of the user type goes too.
    addUnit: () =>
      navigation.dispatch({ ...StackActions.pop(2), source: key, target: navigation.getState()?.key }),
  }

  return async () => {
    const { mode } = sender
    if (mode !== 'addUnit') logMilestone(settings.attribution.registered)
    if ((mode === 'register' || mode === 'moveIn') && !(await passCaptcha())) return
    const rules = readableAt(settings.communityRules, mode === 'within' || undefined)
    if (!(await agreeToTerms({ terms: moveInTermsHtml, rules }))) return

    const result = await send(ending.body(draft, sender))
    if (!result) return
    onEnd()
    const telling = showResult(result)
    // There the list of requests opens behind the message.
    if (mode !== 'within') await telling
    waysOut[mode]()
  }
}
