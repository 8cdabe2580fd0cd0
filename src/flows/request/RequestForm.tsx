import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Fields, UserRecord } from '@/core/records'
import { useAppState } from '@/core/store'
import { PushButton } from '@/ui/buttons/PushButton'
import { FormFields, isComplete, type FieldTable, type Form } from '@/ui/forms/FormFields'
import { FormScroll } from '@/ui/forms/FormScroll'
import { useKeptSelection } from '@/ui/hooks/useSelection'
import { useParams } from '@/ui/navigation/useParams'
import { TopBar } from '@/ui/TopBar'
import { eventCategories, trackEvent } from '@/ui/trackEvent'
import { useRequest, type RequestSteps } from './useRequest'

interface RequestFormProps<Values> extends RequestSteps {
  /** The screen's name, unless the catalogue has another for the service. */
  title: string
  /** The screen's name holds whatever the catalogue says. */
  keepsTitle?: boolean
  form: Form<Values>
  fields: FieldTable<Values>
  /** `unit` is the one that the form was opened for; a form with a unit picker names its own. */
  body: (values: Values, unit: ReturnType<typeof useKeptSelection>['ids'], user: UserRecord) => Fields
  /** Stands above the form, and stays when something else stands in the form's place. */
  head?: ReactNode
  /** Stands in the place of the fields and the button: a debt to pay first, a check that is under way. */
  instead?: ReactNode
  /** Between the fields and the button: the fee, for one. */
  children?: ReactNode
  /** False while something beside the fields is missing. The form says itself what that is. */
  isReady?: boolean
  button?: string
  /** What the automation ids of the way back and of the button begin with. */
  testID?: string
  /** The text field whose return key does what the button does. */
  sendsFrom?: keyof NoInfer<Values> & string
}

/** A screen that turns a filled form into a request. Whatever goes wrong on the way, the form keeps everything. */
export function RequestForm<Values>({
  title,
  keepsTitle,
  form,
  fields,
  body,
  head,
  instead,
  children,
  isReady = true,
  button = 'Submit',
  testID,
  sendsFrom,
  ...steps
}: RequestFormProps<Values>) {
  const { title: service } = useParams<{ title: string }>()
  const user = useAppState((state) => state.user.data)
  const { ids } = useKeptSelection()
  const request = useRequest(steps)
  const canSend = isReady && isComplete(fields, form.values)

  const submit = () => {
    trackEvent(eventCategories.buttonPress, button, button)
    form.touchAll()
    if (canSend) void request(body(form.values, ids, user))
  }
  const sender = sendsFrom && fields[sendsFrom]
  const shown = sender ? { ...fields, [sendsFrom]: { ...sender, onSubmitEditing: submit } } : fields
  return (
    <View style={styles.screen}>
      <TopBar title={keepsTitle ? title : (service ?? title)} backTestID={testID && `${testID}-Close btn`} />
      <FormScroll>
        {head}
        {instead || (
          <>
            <FormFields form={form} fields={shown} />
            {children}
            <PushButton
              title={button}
              look="filled"
              faded={!canSend}
              onPress={submit}
              testID={testID && `${testID}-Submit btn`}
              style={styles.submit}
            />
          </>
        )}
      </FormScroll>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  submit: { marginTop: 8 },
})
