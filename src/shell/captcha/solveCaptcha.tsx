import type { ServerReply } from '@/core/records'
import { isOffline } from '@/server/request'
import { showResult } from '@/ui/dialogs/showResult'
import { noConnection } from '@/server/words'
import { openLayer } from '@/ui/layers/layers'
import { GoogleCaptchaModal } from './GoogleCaptchaModal'

/** Whether the user is a person. Forms that are sent without a sign-in ask this first. */
export async function solveCaptcha({ failure }: { failure?: string } = {}): Promise<boolean> {
  const reply = await openLayer<ServerReply | undefined>(
    (close) => <GoogleCaptchaModal submitSuccess={close} onClose={() => close(undefined)} />,
    undefined,
  )
  if (!reply) return false
  if (reply.success === true) return true
  const message = isOffline(reply) ? noConnection : failure
  if (message) await showResult({ icon: 'error', title: 'Error', message })
  return false
}
