/*
 * Takes an e-mail address, a mobile number and remarks, and holds them in local form state only.
 * The button calls `form.touchAll` and passes the values to nothing else, so what was typed stays
 * on this screen.
 */
import { PushButton } from '@/ui/buttons/PushButton'
import { FormFields } from '@/ui/forms/FormFields'
import { FormScroll } from '@/ui/forms/FormScroll'
import { useForm } from '@/ui/hooks/useForm'
import { useParams } from '@/ui/navigation/useParams'
import { TopBar } from '@/ui/TopBar'
import { emailKeys } from './fields'

/** The server has no request for this, so the catalogue leaves it out, and the form only checks what is typed. */
export default function EmailOrMobileUpdateRequest() {
  // The default applies only when the route gives no title at all; an empty title would be shown
  // as it is.
  const { title = '  Email Or Mobile Update Request' } = useParams<{ title: string }>()
  const form = useForm({ email: {}, mobile: {}, remarks: {} })
  return (
    <>
      <TopBar title={title} />
      <FormScroll>
        <FormFields
          form={form}
          fields={{
            email: { kind: 'text', label: 'Email Address', ...emailKeys, rules: { isEmail: true } },
            mobile: { kind: 'text', label: 'Mobile Number', keyboardType: 'numeric', rules: { phone: true } },
            remarks: {
              kind: 'text',
              label: 'Remarks (more Information)',
              rules: { isRequired: true, minLengthLetter: 4 },
            },
          }}
        />
        <PushButton title="Submit" look="filled" onPress={form.touchAll} style={{ marginTop: 8 }} />
      </FormScroll>
    </>
  )
}
