/*
 * Shows each kind of notification with a switch for each channel, and sends the changes when asked
 * to. The loaded list is left as it came: flips gather in changes, and current lays them over the
 * loaded rows at each drawing. Update sends all the gathered changes and closes the sheet if that
 * succeeds. After a failure the sheet stays open with the changes still held, so they can be sent
 * again.
 */
import { useState } from 'react'
import { Platform, ScrollView, StyleSheet, Switch, View } from 'react-native'
import { rows } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { getAppFont, theme } from '@/core/theme'
import { NotificationprefAction, updateNotificationprefAction } from '@/server/actions/profile'
import { Card } from '@/ui/cards/Card'
import { NoData } from '@/ui/cards/NoData'
import { CustomText } from '@/ui/CustomText'
import { useLoad } from '@/ui/hooks/useLoad'
import { useSubmit } from '@/ui/hooks/useSubmit'
import { Loaded } from '@/ui/Loaded'
import { Sheet } from '@/ui/sheets/Sheet'
import { useSheetHeight } from '../useSheetHeight'
import { channels, current, flipped, isOn, Preference, type Channel } from './preferences'

/**
 * Built once, outside the component, so that useLoad is handed the same shape in each render.
 */
const Preferences = rows(Preference)

/** Which kinds of notification come by text message, by e-mail and in the app. Only changed kinds are sent. */
export function MyNotificationPreference({ onClose }: { onClose: () => void }) {
  const { id_user } = useAppState(({ user }) => user.data)
  const height = useSheetHeight()
  const load = useLoad(NotificationprefAction, { id_user }, Preferences)
  // Holds whole preferences, not single flips, with at most one entry for an id. Muting SMS and
  // then e-mail for kind 1 leaves one entry with "Y" in both. The updater below works on the
  // latest list, so two quick flips both count.
  const [changes, setChanges] = useState<Preference[]>([])
  const { send } = useSubmit(updateNotificationprefAction, {
    success: () => ({ title: 'Success', message: 'preference updated Successfully' }),
    failure: { message: 'Error in preference update' },
  })
  // The length check keeps an empty list from being sent, and the sheet then stays open as well.
  const update = async () => {
    if (changes.length && (await send({ user_id: id_user, data: changes })).ok) onClose()
  }

  return (
    <Sheet
      open
      firm
      title="Notification Preference"
      action={{ title: 'Update', onPress: () => void update(), faded: !changes.length }}
      {...{ height, onClose }}
    >
      <ScrollView contentContainerStyle={styles.page}>
        <Loaded load={load}>
          {(preferences) =>
            preferences.length ? (
              preferences.map((preference) => (
                <Kind
                  key={preference.id}
                  preference={current(changes, preference)}
                  onFlip={(channel, on) => setChanges((held) => flipped(held, preference, channel, on))}
                />
              ))
            ) : (
              <NoData message="No Preferences" />
            )
          }
        </Loaded>
      </ScrollView>
    </Sheet>
  )
}

/**
 * Outside the web the condition gives false, and spreading false adds no key, so activeThumbColor
 * is not passed there.
 */
const { primary, lightGray, white } = theme.colors
const switchLook = {
  trackColor: { true: primary, false: lightGray },
  thumbColor: white,
  // A browser has a colour of its own for the thumb that is on.
  ...(Platform.OS === 'web' && { activeThumbColor: white }),
}

interface KindProps {
  preference: Preference
  onFlip: (channel: Channel, on: boolean) => void
}

/**
 * Keeps no state of its own. Turning e-mail on calls onFlip with "status_mail" and true, flipped
 * writes "N", and the new preference comes back for isOn to read as on. The accessibility label
 * joins kind and channel, as in "Bills SMS", since a channel's name alone would be the same on
 * each card.
 */
const Kind = ({ preference, onFlip }: KindProps) => (
  <Card viewStyle={styles.kind}>
    <CustomText look="headH6" role="heading" style={styles.name}>
      {preference.name}
    </CustomText>
    {channels.map(([channel, label]) => (
      <View key={channel} style={styles.channel}>
        <CustomText look="body">{label}</CustomText>
        <Switch
          {...switchLook}
          accessibilityLabel={`${preference.name} ${label}`}
          value={isOn(preference, channel)}
          onValueChange={(on) => onFlip(channel, on)}
        />
      </View>
    ))}
  </Card>
)

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 14, padding: 16 },
  kind: { paddingHorizontal: 16, paddingTop: 14, paddingBottom: 6 },
  name: { marginBottom: 4, ...getAppFont('SemiBold') },
  channel: { minHeight: 42, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
})
