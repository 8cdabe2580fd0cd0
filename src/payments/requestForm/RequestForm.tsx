import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useNavigation } from '@react-navigation/native'
import type { Fields, ServerReply, UserRecord } from '@/core/records'
import { useAppState, type Thunk } from '@/core/store'
import type { Outcome } from '@/server/call'
import { PushButton } from '@/ui/buttons/PushButton'
import { PopupModal } from '@/ui/dialogs/PopupModal'
import { showResult } from '@/ui/dialogs/showResult'
import { useSelection } from '@/ui/hooks/useSelection'
import { useSubmit } from '@/ui/hooks/useSubmit'
import { go } from '@/ui/navigation/go'
import { useParams } from '@/ui/navigation/useParams'
import { FormFields, isComplete, type FieldTable, type Form } from '@/ui/forms/FormFields'
import { FormScroll } from '@/ui/forms/FormScroll'
import { TermsAndCondition } from '@/ui/sheets/TermsAndCondition'
import { TopBar } from '@/ui/TopBar'
import type { Payment } from '../payment'
import { showPaymentResult } from '../showPaymentResult'
import { usePayment } from '../usePayment'

type Send = (body: Fields) => Thunk<Promise<Outcome>>

interface RequestFormProps<Values> {
  /** The screen's name, unless the catalogue has another for the service. */
  title: string
  form: Form<Values>
  fields: FieldTable<Values>
  send: Send
  body: (values: Values, unit: ReturnType<typeof useSelection>['ids'], user: UserRecord) => Fields
  /** What the user agrees to before anything is sent. */
  terms?: string
  /** What the server's answer asks to be paid, if anything. */
  payment?: (answer: ServerReply) => Payment | undefined
  /** What to say when the server accepts, or refuses, without a word. */
  accepted: string
  refused?: { title?: string; message?: string }
}

/** The answer to a call wraps the answer to the request, and either can say no. */
const asking =
  (send: Send): Send =>
  (body) =>
  async (dispatch) => {
    const { ok, reply } = await dispatch(send(body))
    const answer = reply.data?.status ? reply.data : reply
    return { ok: ok && answer.status === 'success', reply: answer }
  }

/**
 * A screen that turns a filled form into a service request: check, terms, send, pay, tell, and on to the list
 * of requests. Whatever goes wrong on the way, the form keeps everything.
 */
export function RequestForm<Values>({
  title,
  form,
  fields,
  send,
  body,
  terms,
  payment,
  accepted,
  refused,
}: RequestFormProps<Values>) {
  const { goBack } = useNavigation()
  const { title: service } = useParams<{ title: string }>()
  const user = useAppState((state) => state.user.data)
  const { ids } = useSelection()
  const { pay } = usePayment()
  const request = useSubmit(asking(send), { failure: refused })
  const [open, setOpen] = useState<'agreement' | 'terms' | null>(null)
  const [made, setMade] = useState<{ values: Values; answer: ServerReply }>()

  const settle = async (answer: ServerReply) => {
    const due = payment?.(answer)
    if (due) {
      const result = await pay(due)
      await showPaymentResult(result, { failure: 'Request Failed' })
      if (result.status !== 'success') return
    }
    await showResult({ title: 'Success', message: answer.msg || accepted })
    goBack()
    go('ServiceRequest', { selected: 1 })
  }
  const ask = async () => {
    setOpen(null)
    const { ok, reply } = await request.send(body(form.values, ids, user))
    if (!ok) return
    setMade({ values: form.values, answer: reply })
    await settle(reply)
  }
  const submit = () => {
    form.touchAll()
    if (!isComplete(fields, form.values)) return
    // The request is there and only waits for its payment: asking again would make a second one.
    if (made?.values === form.values) void settle(made.answer)
    else if (terms) setOpen('agreement')
    else void ask()
  }

  return (
    <View style={styles.screen}>
      <TopBar title={service ?? title} />
      <FormScroll>
        <FormFields form={form} fields={fields} />
        <PushButton
          title="Submit"
          look="filled"
          faded={!isComplete(fields, form.values)}
          onPress={submit}
          style={styles.submit}
        />
      </FormScroll>
      <PopupModal
        isVisible={open === 'agreement'}
        closeModal={() => setOpen(null)}
        TermsandCondition={terms}
        onTcTapped={() => setOpen('terms')}
        onSubmitTapped={ask}
      />
      <TermsAndCondition isVisible={open === 'terms'} closeModal={() => setOpen('agreement')} data={terms} />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  submit: { marginTop: 8 },
})
