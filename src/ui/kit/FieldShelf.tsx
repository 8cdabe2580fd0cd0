/*
 * Shows the form fields and choices, most of them bound to one `useForm` object and the rest fixed
 * in a state that is hard to reach by hand, such as an error or a locked field. `field(name)`
 * hands a text, phone or date field its props from the form, while the pickers and choices read
 * `values` and write through `change`. The button calls `touchAll` on the same form. Nothing is
 * sent anywhere.
 */
import { View } from 'react-native'
import { FilterWrapper } from '../filter/FilterWrapper'
import { KeldButton } from '../buttons/KeldButton'
import { CheckBox, DisabledCheck } from '../forms/CheckBox'
import { DateField } from '../forms/DateField'
import { DateInput } from '../forms/DateInput'
import { InputText } from '../forms/InputText'
import { Numaric } from '../forms/Numaric'
import { OptionPicker } from '../forms/OptionPicker'
import { PhoneNumberInput } from '../forms/PhoneNumberInput'
import { PickerField } from '../forms/PickerField'
import { RadioWrapper, RentalRadio, ServiceRadio } from '../forms/RadioRow'
import { useForm } from '../hooks/useForm'
import { longText, nothing, Row, Shelf } from './Shelf'

/**
 * Values count from 1, so "Emirati" is 1 and the long text is 7, the value that the first Passport
 * picker shows as chosen. Index 3, "Filipino" with value 4, also gets a `disabled` reason; for the
 * others the spread of false adds no key. Moving entries shifts these numbers.
 */
const nationalities = ['Emirati', 'Indian', 'French', 'Filipino', 'Egyptian', 'British', longText].map(
  (title, i) => ({ title, value: i + 1, ...(i === 3 && { disabled: 'Not offered here' }) }),
)
/**
 * Shared by `day` and `nationality`; the latter spreads it and adds a starting value, so the
 * object itself is not changed.
 */
const required = { rules: { isRequired: true } }

export function FieldShelf() {
  // The starting values put the fields in telling states: the email stops after the @, and the
  // story repeats the long text three times. The casts widen the types: without `number | null`, a
  // nationality that starts as null could not take the number that the picker passes to `change`.
  const form = useForm({
    name: { rules: { isRequired: true, isName: true } },
    email: { rules: { isEmail: true }, value: 'sara@' },
    story: { value: `${longText}. ${longText}. ${longText}` },
    phone: { value: '+971501234567', rules: { isRequired: true } },
    day: required,
    nationality: { ...required, value: null as number | null },
    people: { value: 2 as number },
    isOwner: { value: true as boolean },
  })
  const { values, change, field } = form
  // "Owner" and "Tenant" are two views of the one flag `isOwner`: the check box flips it, while
  // each radio sets a fixed value, so pressing a chosen radio again leaves it chosen. The counter
  // is capped at 4 in its handler too: from 4, `Math.min(4, 5)` stays 4. That cap has to match
  // `max`.
  return (
    <>
      <Shelf name="Fields">
        <View>
          <InputText label="Name" asterisk {...field('name')} />
          <InputText label="Email" {...field('email')} />
          <InputText label="Unit" value="Lumira Heights 1204" editable={false} />
          <InputText label="What happened?" multiline {...field('story')} />
          <InputText label="Remarks / more Information (Max. 2000 characters)" asterisk multiline />
          <OptionPicker
            label="Nationality"
            liveSearch
            options={nationalities}
            value={values.nationality}
            onSelect={({ value }) => change({ nationality: value })}
          />
          <OptionPicker label="Passport" options={nationalities} value={7} numberOfLines={2} />
          <OptionPicker label="Passport" options={nationalities} numberOfLines={2} />
          <OptionPicker label="Second nationality" valid={false} errorText="This field is required" />
          <PickerField label="Time slot" placeHolder="Choose a day first" disabled />
          <PhoneNumberInput label="Phone Number" asterisk {...field('phone')} />
          <PhoneNumberInput label="Former number" value="+442079460000" disabled />
          <DateField label="Move-in date" asterisk {...field('day')} />
          <DateInput label="Contract date" Date="2027-01-05" />
          <DateInput label="Move-out date" valid={false} errorText="This field is required" />
        </View>
        <KeldButton title="Check the form" onPress={form.touchAll} />
      </Shelf>
      <Shelf name="Choices">
        <Numaric
          people="Adults"
          number={values.people}
          max={4}
          onIncrement={() => change({ people: Math.min(4, values.people + 1) })}
          onDecrement={() => change({ people: values.people - 1 })}
        />
        <Row>
          <CheckBox
            label="Owner"
            active={values.isOwner}
            onChange={() => change({ isOwner: !values.isOwner })}
          />
          <DisabledCheck />
          <ServiceRadio title="Owner" value={values.isOwner} change={() => change({ isOwner: true })} />
          <RentalRadio name="Tenant" value={!values.isOwner} onPress={() => change({ isOwner: false })} />
          <RentalRadio name="Locked" value disabled opacity={0.6} />
          <RadioWrapper data={{ unit_name: 'Lumira Heights - 1204' }} isSelected />
        </Row>
        <ServiceRadio title={longText} value={false} change={nothing} />
        <FilterWrapper title="Type" onPress={nothing} />
        <FilterWrapper title="From Date" isSelected="2027-01-05" isDate onPress={nothing} />
        <FilterWrapper title="Category" isSelected={longText} onPress={nothing} />
      </Shelf>
    </>
  )
}
