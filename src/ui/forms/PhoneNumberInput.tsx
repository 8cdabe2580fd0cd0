/*
 * Edits a telephone number as text beside a country, and tells the form the full number and
 * whether it is valid. Typing and choosing a country both go through `change`, which reads the
 * text again for that country. The field keeps its own reading in `phone`, since the text on show
 * differs from the full number that the form stores. A hidden picker, opened through its ref,
 * offers the countries.
 */
import { useImperativeHandle, useRef, useState, type ComponentRef, type Ref } from 'react'
import { StyleSheet, TextInput, View, type TextInputProps } from 'react-native'
import type { CountryCode } from 'libphonenumber-js/min'
import ChevronDown from 'lucide-react-native/icons/chevron-down'
import { drawsFlags } from '@/platform/drawsFlags'
import { getAppFont, theme } from '@/core/theme'
import { CustomText, textLook } from '../CustomText'
import { Touch } from '../Touch'
import { eventCategories, trackEvent } from '../trackEvent'
import { countryNames, countryOptions, flagOf } from './countries'
import { FieldFrame, fieldState, noOutline, valueArea, type FieldProps } from './FieldFrame'
import { OptionPicker } from './OptionPicker'
import { dialCodeOf, readPhone, readStoredPhone } from './phoneNumber'

/**
 * Asked once when the module loads; without flags the two letters of the country are shown
 * instead.
 */
const hasFlags = drawsFlags()

/**
 * The field's own props take the place of those of `TextInput` with the same name, as `value` may
 * be null here and `onChangeText` gets two arguments.
 */
interface PhoneNumberInputProps
  extends Omit<TextInputProps, keyof FieldProps | 'value' | 'onChangeText'>, FieldProps {
  ref?: Ref<{ focus(): void; isValid(): boolean; getFullNumber(): string }>
  value?: string | null
  /** Told the number with its country code, and whether it is one. */
  onChangeText?: (fullNumber: string, isValid: boolean) => void
  touched?: boolean
  disabled?: boolean
}

/** The form's field for a telephone number, of the UAE unless another country is chosen or typed. */
export function PhoneNumberInput({
  ref,
  label = '',
  value,
  onChangeText,
  valid = true,
  touched,
  errorText,
  asterisk,
  disabled,
  testID,
  style,
  ...input
}: PhoneNumberInputProps) {
  const [phone, setPhone] = useState(() => readStoredPhone(value))
  // The `value` of the last render, kept to notice when the form passes another one.
  const [given, setGiven] = useState(value)
  const field = useRef<ComponentRef<typeof TextInput>>(null)
  const countries = useRef<ComponentRef<typeof OptionPicker>>(null)

  // The form mostly hands back what it was told. Anything else is another number: one just loaded, or none.
  if (value !== given) {
    // Set while rendering, so the old number is not painted first. Without this line the condition
    // would stay true and the render would repeat. After typing, `value` equals `phone.full` and
    // the text is left alone; null and undefined count as ''.
    setGiven(value)
    if ((value ?? '') !== phone.full) setPhone(readStoredPhone(value))
  }

  // Made anew on each render, so `isValid` and `getFullNumber` answer for the number now on show.
  useImperativeHandle(ref, () => ({
    focus: () => field.current?.focus(),
    isValid: () => phone.valid,
    getFullNumber: () => phone.full,
  }))

  // The country may come out different from the one passed in, as when a number is typed with
  // another country's code.
  const change = (typed: string, country: CountryCode) => {
    const next = readPhone(typed, country)
    // Spacing the digits while one is mended in their midst would throw the cursor to the end.
    const isAdding = typed.startsWith(phone.text) || next.country !== phone.country
    // With '50 123 4567' on show, one more digit at the end gives the spaced text. '50 1293 4567'
    // does not start with the old text, so it stays as typed, as does a text with its last digit
    // removed. The form gets the newly read number either way.
    setPhone(isAdding ? next : { ...next, text: typed })
    onChangeText?.(next.full, next.valid)
  }
  // Opening through `focus()` also clears the search left from the last time.
  const openCountries = () => {
    trackEvent(eventCategories.textInputFocus, label, label)
    countries.current?.focus()
  }

  // The dial code stands before the input only while the text does not itself begin with '+' or
  // '00', or it would show twice. The caller's `input` props are spread before `value` and
  // `onChangeText`, so they can change the keyboard but not cut the field off from its state.
  // Choosing a country reads the present text again for that country.
  return (
    <>
      <FieldFrame
        label={label}
        asterisk={asterisk}
        raised
        wrong={touched && !valid}
        fixed={disabled}
        message={!valid && errorText}
        testID={testID}
        style={style}
      >
        <View style={styles.row}>
          <Touch
            onPress={openCountries}
            disabled={disabled}
            accessibilityLabel={`Country: ${countryNames[phone.country]}`}
            hitSlop={10}
            style={styles.country}
          >
            {hasFlags ? (
              <CustomText style={styles.flag}>{flagOf(phone.country)}</CustomText>
            ) : (
              <CustomText style={styles.letters}>{phone.country}</CustomText>
            )}
            {!disabled && <ChevronDown size={16} color={theme.colors.lightGray2} />}
          </Touch>
          {!/^(\+|00)/.test(phone.text) && (
            <CustomText look="headH6" style={styles.code}>
              {dialCodeOf(phone.country)}
            </CustomText>
          )}
          <TextInput
            ref={field}
            accessibilityLabel={label}
            keyboardType="phone-pad"
            autoComplete="tel"
            returnKeyType="done"
            editable={!disabled}
            {...fieldState(asterisk, !valid)}
            {...input}
            value={phone.text}
            onChangeText={(typed) => change(typed, phone.country)}
            style={[styles.input, textLook('headH6'), disabled && styles.fixed]}
          />
        </View>
      </FieldFrame>
      <OptionPicker
        ref={countries}
        hidden
        liveSearch
        searchToShow
        label="Country"
        startText="Search country or Dial Code"
        options={countryOptions}
        value={phone.country}
        onSelect={({ value: country }) => change(phone.text, country)}
      />
    </>
  )
}

const styles = StyleSheet.create({
  row: { ...valueArea, flexDirection: 'row', alignItems: 'center' },
  country: { flexDirection: 'row', alignItems: 'center', gap: 2, marginRight: 10 },
  flag: { fontSize: 22, lineHeight: 26, color: theme.colors.black },
  letters: {
    paddingVertical: 3,
    paddingHorizontal: 7,
    borderRadius: 6,
    overflow: 'hidden',
    fontSize: 12,
    color: theme.colors.metalicGold,
    backgroundColor: theme.colors.backgroundColor,
    ...getAppFont('Bold'),
  },
  code: { marginRight: 6, color: theme.colors.lightGray2 },
  input: { flex: 1, minWidth: 0, padding: 0, ...noOutline },
  fixed: { color: theme.colors.lightGray2 },
})
