/*
 * Collects a category, a title, a description and an optional picture, and sends them to the
 * server as one record. The `fields` table gives the form its rules, and `useForm` hands back the
 * values and the validity that the inputs and the Submit button rely on. Submitting waits for the
 * answer and leaves the page only if it was accepted. A sheet opened from the top bar explains
 * what the feedback is for.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useNavigation } from '@react-navigation/native'
import Info from 'lucide-react-native/icons/info'
import { read, text } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { getAppFont, theme } from '@/core/theme'
import { direct } from '@/server/call'
import { post } from '@/server/request'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { CustomText } from '@/ui/CustomText'
import { FileField } from '@/ui/forms/FileField'
import { FormScroll } from '@/ui/forms/FormScroll'
import { InputText } from '@/ui/forms/InputText'
import { PickerField } from '@/ui/forms/PickerField'
import { useForm } from '@/ui/hooks/useForm'
import { useSubmit } from '@/ui/hooks/useSubmit'
import { Sheet } from '@/ui/sheets/Sheet'
import { TopBar } from '@/ui/TopBar'
import { Touch } from '@/ui/Touch'
import { dataUrl, type UploadItem } from '@/ui/uploads/UploadItem'

/**
 * The picker shows `title`, but `value` is what is sent: choosing "Performance Issue" sends
 * 'app_performance'. Rewording a title leaves the request as it is, changing a value does not.
 */
const categories = [
  { value: 'suggestions', title: 'Suggestions' },
  { value: 'usability', title: 'Usability' },
  { value: 'app_performance', title: 'Performance Issue' },
  { value: 'payment_issue', title: 'Payment Issues' },
  { value: 'app_crash', title: 'App crash' },
  { value: 'feature_feedback', title: 'Feature Feedback' },
  { value: 'functionality', title: 'Functionality' },
]

/**
 * Shared by the title and the description. For a description, 'S' is refused with a message and
 * 'Slow' passes.
 */
const written = { rules: { isRequired: true, minLengthLetter: 2 } }
/**
 * The keys are also the names in the request body, apart from `picture`, which `submit` replaces
 * with `attachment`. The picture has no rules, so the form can be valid without one. Its cast
 * widens the type, which would otherwise be inferred as nothing but null.
 */
const fields = {
  category: { rules: { isRequired: true } },
  title: written,
  description: written,
  picture: { value: null as UploadItem | null },
}

/**
 * Built once outside the component, so each render hands the same function to `useSubmit`.
 */
const sendFeedback = direct(post('addAppFeedback', { login: true }))

/** Where a resident says what they think of the app. */
export default function AppFeedback() {
  const { goBack } = useNavigation()
  const { values, valid, field, change } = useForm(fields)
  // Kept in a variable because it is used twice: its props go to the input, and its `touched` and
  // `valid` decide the red border, which appears only once the field was touched and is still
  // wrong.
  const description = field('description')
  const [isExplaining, setIsExplaining] = useState(false)
  // Only the wording for success is given here. After a refusal the user reads the server's own
  // message.
  const { send } = useSubmit(sendFeedback, {
    success: () => ({ title: 'Success', message: 'Thanks for sparing your valuable time! :)' }),
  })

  const submit = async () => {
    // The picture is taken out so that the raw item does not travel next to its data URL. Without
    // a picture, `attachment` is still sent, as an empty text.
    const { picture, ...said } = values
    const { ok } = await send({ ...said, attachment: picture ? dataUrl(picture, 'png') : '' })
    // After a refusal the page stays open with everything that was entered, so it can be sent
    // again.
    if (ok) goBack()
  }

  return (
    <View style={styles.screen}>
      <TopBar title="App Feedback">
        <Touch onPress={() => setIsExplaining(true)} accessibilityLabel="Info" hitSlop={12}>
          <Info size={22} color={theme.colors.black} />
        </Touch>
      </TopBar>
      <FormScroll>
        <PickerField label="Category" asterisk options={categories} {...field('category')} />
        <InputText label="Title" asterisk {...field('title')} />
        <InputText
          label="Description"
          asterisk
          multiline
          multilineStyle={styles.text}
          style={[styles.box, description.touched && !description.valid && styles.wrong]}
          {...description}
        />
        <FileField
          label="Image"
          hint="Only JPG, and PNG files are allowed"
          fileManager={false}
          buttonTitle="UPLOAD"
          value={values.picture}
          onChangeText={(picture) => change({ picture })}
        />
        <KeldButton title="Submit" active disabled={!valid} onPress={submit} />
      </FormScroll>
      <Explanation open={isExplaining} onClose={() => setIsExplaining(false)} />
    </View>
  )
}

/**
 * Each text also serves as its own React key below, so no two may be equal.
 */
const paragraphs = [
  'Your feedback really matters. It only takes a few seconds!',
  'We are committed to enhance your overall experience of using our App',
  'We would be glad to know what you have in mind.. Please share us your valuable feedback. It helps us to serve you better.',
]

function Explanation({ open, onClose }: { open: boolean; onClose: () => void }) {
  // The content is at least two fifths of the window high: a window of 800 gives 320. Longer text
  // scrolls.
  const { height } = useWindowDimensions()
  const firstName = useAppState(({ user }) => read(text, user.data.first_name))
  return (
    <Sheet open={open} onClose={onClose} title="How does this works">
      <ScrollView contentContainerStyle={[styles.explanation, { minHeight: height / 2.5 }]}>
        <CustomText look="headH5">
          Hi <CustomText style={getAppFont('Bold')}>{firstName}</CustomText> !
        </CustomText>
        {paragraphs.map((paragraph) => (
          <CustomText key={paragraph} look="body" style={styles.paragraph}>
            {paragraph}
          </CustomText>
        ))}
      </ScrollView>
    </Sheet>
  )
}

/**
 * `wrong` has to come after `box` in the input's style array, because the later border colour
 * wins.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white },
  box: {
    marginTop: 6,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: theme.colors.lightGray,
  },
  wrong: { borderColor: theme.colors.red },
  // The label stays above the lines, however many they are.
  text: { height: 84, minHeight: 0, marginTop: 20, paddingTop: 0, textAlignVertical: 'top' },
  explanation: { padding: 20, gap: 14 },
  paragraph: { lineHeight: 21 },
})
