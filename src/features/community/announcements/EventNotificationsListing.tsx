/*
 * Shows announcements from the store in two lists, recent and all, with a switch between them. It
 * sends no request for them: it reads whatever `upcomingEventNotification` holds, shaped by
 * `Lists`. Pressing an announcement that has a link follows the link and reports the response to
 * the server.
 */
import { useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { dateDifference } from '@/core/dates'
import { id, part, read, record, rows, text, type Read } from '@/core/shapes'
import { useAppDispatch, useAppState } from '@/core/store'
import { followAnnouncement } from '@/flows/place/announcementLink'
import { storePopUpInfoAction } from '@/server/actions/community'
import { Card } from '@/ui/cards/Card'
import { NoData } from '@/ui/cards/NoData'
import { SwitchTab } from '@/ui/cards/SwitchTab'
import { CustomText } from '@/ui/CustomText'
import { useSelection } from '@/ui/hooks/useSelection'
import { HtmlText } from '@/ui/HtmlText'
import { Loader } from '@/ui/Loader'
import { TopBar } from '@/ui/TopBar'
import { looks } from '../looks'
import { Photo } from '../Photo'

const PopUpNotificationRecord = record({
  id_announcement: id,
  announcement_title: text,
  announcement_desc: text,
  announcement_image: text,
  created_at: text,
  link: text,
  announcement_link: text,
})
/**
 * The keys are the server's spelling and must stay as they are; they also serve as the ids of the
 * switch.
 */
const Lists = part({
  recentAnnocuments: rows(PopUpNotificationRecord),
  allAnnocuments: rows(PopUpNotificationRecord),
})
/**
 * Ties the chosen tab to a key of `Lists`, so that the selection can index the lists directly.
 */
type List = keyof Read<typeof Lists>

/**
 * `as const` keeps the ids as literal types; as plain strings they would not fit `List`.
 */
const lists = [
  { id: 'recentAnnocuments', val: 'Recent' },
  { id: 'allAnnocuments', val: 'All' },
] as const

/** The response that keeps an announcement from popping up again. */
const followed = 2

/** The announcements that the dashboard was last given, to be read again. */
export default function EventNotificationsListing() {
  // `loading` matters only while the chosen list is empty; rows already in the store stay visible
  // during a new request.
  const { data, loading } = useAppState((state) => state.upcomingEventNotification)
  const [selected, setSelected] = useState<List>('allAnnocuments')
  // The `key` makes a new `FlatList` for each tab, so that one list doesn't inherit the scroll
  // position of the other.
  return (
    <View style={looks.screen}>
      <TopBar title="Pop-up Notifications" />
      <View style={styles.switch}>
        <SwitchTab<List> value={lists} selected={selected} onChange={(list) => setSelected(list.id)} />
      </View>
      <FlatList
        key={selected}
        data={read(Lists, data)[selected]}
        renderItem={({ item }) => <Announcement announcement={item} />}
        ListEmptyComponent={loading ? <Loader /> : <NoData message="No Notifications" />}
        contentContainerStyle={styles.list}
      />
    </View>
  )
}

/**
 * Title, age, picture and description are each left out when empty, so that no gap or blank line
 * stands in their place.
 */
function Announcement({ announcement }: { announcement: Read<typeof PopUpNotificationRecord> }) {
  const dispatch = useAppDispatch()
  const { id_user, loginhistory_id } = useAppState(({ user }) => user.data)
  const { id_community } = useSelection().ids
  const { id_announcement, announcement_image, announcement_title, announcement_desc } = announcement
  const age = dateDifference(announcement.created_at)

  // The link is followed first and the report is not waited for, so a slow server doesn't hold the
  // user up. The id of the login is `loginhistory_id` in the store but `login_history_id` in this
  // request.
  const follow = () => {
    followAnnouncement(announcement, id_community)
    void dispatch(
      storePopUpInfoAction({
        id_user,
        id_announcement,
        clicked_response: followed,
        login_history_id: loginhistory_id,
      }),
    )
  }
  // Either link field is enough to make the card pressable. Without one, `onPress` is undefined
  // and nothing is reported.
  return (
    <Card onPress={announcement.link || announcement.announcement_link ? follow : undefined}>
      {announcement_image ? (
        <Photo address={announcement_image} style={[looks.cover, styles.picture]} />
      ) : null}
      <View style={looks.words}>
        {announcement_title ? (
          <CustomText style={[looks.title, styles.centred]}>{announcement_title}</CustomText>
        ) : null}
        {age ? <CustomText style={[looks.quiet, styles.centred]}>Created was: {age}</CustomText> : null}
        {announcement_desc ? <HtmlText html={announcement_desc} /> : null}
      </View>
    </Card>
  )
}

/**
 * `flexGrow` lets the content fill the screen's height even when there are few rows or none.
 */
const styles = StyleSheet.create({
  switch: { padding: 16, paddingBottom: 4 },
  list: { flexGrow: 1, padding: 16, paddingBottom: 40, gap: 16 },
  centred: { textAlign: 'center' },
  picture: { height: 170 },
})
