import { StyleSheet, View } from 'react-native'
import { Image } from 'expo-image'
import { dateDifference } from '@/core/dates'
import { settings } from '@/core/settings'
import { id, record, text, type Read } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { plainLines } from '@/core/stripHtmlTags'
import { getAppFont, theme } from '@/core/theme'
import { getUserIcon } from '@/core/userIcon'
import { CustomText } from '@/ui/CustomText'
import { Heading } from './DetailSheet'
import { noPicture, paper } from './values'

/** A comment as requests and issues have it. Other records' comments are `mapped` to the same fields. */
export const Activity = record({
  id_user_type: id,
  first_name: text,
  message: text,
  attachment: text,
  attachment_name: text,
  created: text,
})
export type Activity = Partial<Read<typeof Activity>>

interface ActivitiesProps {
  comments: readonly Activity[]
  /** What the link to an attachment says; without it, the file's own name. */
  linkText?: string
}

/** What the resident and the staff wrote to each other about a request. */
export function Activities({ comments, linkText }: ActivitiesProps) {
  const { id_user_type, user_icon } = useAppState(({ user }) => user.data)
  if (!comments.length) return null
  return (
    <>
      <Heading>Activities</Heading>
      {comments.map((comment, i) => {
        const { uri } = getUserIcon(comment.id_user_type, id_user_type, user_icon)
        return (
          <View key={i} style={styles.comment}>
            <Image source={uri === settings.pictures.defaultUser ? noPicture : uri} style={styles.face} />
            <View style={styles.said}>
              <CustomText look="body" style={styles.text}>
                <CustomText style={getAppFont('Bold')}>{comment.first_name} </CustomText>
                {plainLines(comment.message)}
              </CustomText>
              {comment.attachment ? paper(comment.attachment, linkText ?? comment.attachment_name) : null}
              <CustomText look="body2" style={styles.age}>
                {dateDifference(comment.created)}
              </CustomText>
            </View>
          </View>
        )
      })}
    </>
  )
}

const styles = StyleSheet.create({
  comment: { flexDirection: 'row', gap: 12 },
  face: { width: 50, height: 50, borderRadius: 25 },
  said: { flex: 1, gap: 4, paddingTop: 4 },
  text: { lineHeight: 20 },
  age: { color: theme.colors.lightGray2 },
})
