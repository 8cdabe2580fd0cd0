/*
 * Collects the details of one maintenance request and sends them. The form starts with the name
 * and phone of the signed-in user, the units come from `useHomes`, and the types are loaded for
 * the current service. On Send, `maintenanceBody` joins the entries with the service, and `send`
 * is given `closeModal` to run once the request is accepted. The parent keeps this component
 * mounted while hidden, so its state outlives each closing.
 */
import { useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { getTodaysDate } from '@/core/dates'
import { id, part, read, text } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { Heading } from '@/flows/details/DetailSheet'
import { useHomes } from '@/flows/place/place'
import { getMainCategory, submitMaintenance } from '@/server/actions/home'
import { mobileRow } from '@/ui/forms/commonRows'
import { FormSheet } from '@/ui/forms/FormSheet'
import { useForm } from '@/ui/hooks/useForm'
import { useLoad } from '@/ui/hooks/useLoad'
import { choice, loadedChoice, noChoice, optionsOf } from '../fields'
import { useAccepted } from '../useAccepted'
import { hours, maintenanceBody, type Service } from './maintenance'

interface MaintenanceRequestModalProps {
  isVisible: boolean
  service: Service
  closeModal: () => void
}

const Types = optionsOf('id', 'name')
const Contact = part({ id_user: id, first_name: text, phone: text })

/** Asks for one maintenance service. Hidden, it keeps what was entered, for the next one too. */
export function MaintenanceRequestModal({ isVisible, service, closeModal }: MaintenanceRequestModalProps) {
  const { height } = useWindowDimensions()
  const { units } = useHomes()
  // These are the start values of two fields. Such a field is marked `isTrusted` while it still
  // equals a profile value that is not empty.
  const { id_user, first_name, phone } = read(
    Contact,
    useAppState(({ user }) => user.data),
  )
  const form = useForm({
    unit: noChoice,
    type: noChoice,
    name: { value: first_name },
    mobile: { value: phone },
    day: {},
    hour: {},
  })
  // The service that the chosen type belongs to.
  const [typesOf, setTypesOf] = useState(service.id_zt_service)
  // Changing state during render makes React render again before it draws the children, so an old
  // type is not shown under a new service. `setTypesOf` must be part of it: without it the
  // condition would stay true and the renders would loop.
  if (typesOf !== service.id_zt_service) {
    setTypesOf(service.id_zt_service)
    form.clear('type')
  }
  const types = useLoad(getMainCategory, { id_parent: service.id_master_data }, Types)
  const send = useAccepted(submitMaintenance, closeModal, 'Maintenance Request is sent.')

  // Must stay below the hooks, since React needs the same ones in the same order on each render.
  if (!isVisible) return null
  return (
    <FormSheet
      title="Maintenance Request"
      action="Send"
      height={height * 0.85}
      onClose={closeModal}
      onSubmit={(wish) => void send(maintenanceBody(wish, service, units, id_user))}
      head={
        <View style={{ marginBottom: 16 }}>
          <Heading>{service.service_name}</Heading>
        </View>
      }
      form={form}
      fields={{
        unit: choice(
          'Unit Number',
          units.map((one) => ({ value: one.id_property, title: one.unit_name })),
        ),
        type: loadedChoice('Type', types),
        name: {
          kind: 'text',
          label: 'Name',
          rules: { isRequired: true, minLengthLetter: 3, isName: true },
          isTrusted: first_name !== '' && form.values.name === first_name,
        },
        mobile: {
          ...mobileRow('Contact Number'),
          isTrusted: phone !== '' && form.values.mobile === phone,
        },
        day: {
          kind: 'date',
          label: 'Preferred Date',
          title: 'Calendar',
          minDate: getTodaysDate(),
          rules: { isRequired: true },
        },
        hour: choice(
          'Preferred Time',
          hours.map((hour) => ({ value: hour, title: hour })),
        ),
      }}
    />
  )
}
