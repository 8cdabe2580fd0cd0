/*
 * Draws one `Package` as a card of three parts: a head with price and label, a scrolling middle,
 * and a foot. The middle walks two levels of `values.data`: the groups, and inside each group its
 * rows of icon and label. A row without an icon gets an `undefined` source instead of a path that
 * ends in a bare slash, and its empty box still takes 35 by 35, so the labels stay in line. The
 * component holds no state; what it draws comes from `values`.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { Image } from 'expo-image'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { IMG } from '@/core/config'
import { getAppFont, theme } from '@/core/theme'
import { Card } from '@/ui/cards/Card'
import { CustomText } from '@/ui/CustomText'
import type { Package } from './maintenance'

/** One package. Its name and price stay in sight while what it holds scrolls. */
export const MaintenancePackagesComponent = ({ values }: { values: Package }) => (
  <Card viewStyle={styles.card}>
    <View style={[styles.line, styles.head]}>
      <View>
        <CustomText look="body2">Starts from</CustomText>
        <CustomText look="headH3">{values.price}</CustomText>
        <CustomText look="body2">AED/MONTH</CustomText>
      </View>
      <CustomText look="headH4" role="heading" style={styles.name}>
        {values.label}
      </CustomText>
    </View>
    <ScrollView contentContainerStyle={styles.groups}>
      {values.data.map((group, i) => (
        <View key={i} style={styles.group}>
          <CustomText look="headH6" style={getAppFont('Bold')}>
            {group.label}
          </CustomText>
          {group.data.map(({ icon, label }, j) => (
            <View key={j} style={styles.line}>
              <Image
                source={icon ? `${IMG}/theme/keldraUI/${icon}` : undefined}
                contentFit="contain"
                style={styles.icon}
              />
              <CustomText look="body" style={styles.item}>
                {label}
              </CustomText>
            </View>
          ))}
        </View>
      ))}
    </ScrollView>
    <View style={[styles.line, styles.foot]}>
      <CustomText look="body" style={getAppFont('Bold')}>
        REQUEST CALL BACK
      </CustomText>
      <ChevronRight size={18} color={theme.colors.black} />
    </View>
  </Card>
)

/**
 * `card` fills the height its parent gives, which leaves the `ScrollView` a bounded space to
 * scroll in. `line` lays out head, rows and foot alike, so a change to it moves all three.
 */
const styles = StyleSheet.create({
  card: { flex: 1, margin: 20, marginBottom: 40, overflow: 'hidden' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  head: { padding: 16, backgroundColor: theme.colors.backgroundColor },
  name: { flex: 1, textAlign: 'right' },
  groups: { gap: 20, padding: 16 },
  group: { gap: 10 },
  icon: { width: 35, height: 35 },
  item: { flex: 1 },
  foot: { justifyContent: 'center', padding: 14, backgroundColor: theme.colors.yellow },
})
