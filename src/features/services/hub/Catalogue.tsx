/*
 * Lists the services that can be asked for and hands the pressed one to open. Its data and
 * callbacks come from useCatalogue as props, and it keeps no state. Six gray cards hold the place
 * only while loading with nothing to list, so a reload leaves known services on screen. After
 * loading, an empty list shows a message, and a failure adds a retry button below whatever is
 * there.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { getAppFont, theme } from '@/core/theme'
import { Card } from '@/ui/cards/Card'
import { NoData } from '@/ui/cards/NoData'
import { RequestButton } from '@/ui/cards/RequestButton'
import { CustomText } from '@/ui/CustomText'
import { TryAgain } from '@/ui/TryAgain'
import type { useCatalogue } from './useCatalogue'

/** What can be asked for: each service opens its form. */
export const Catalogue = ({
  services,
  isLoading,
  hasFailed,
  open,
  reload,
}: ReturnType<typeof useCatalogue>) => (
  <ScrollView contentContainerStyle={styles.list}>
    <CustomText look="headH5" role="heading" style={styles.heading}>
      Select Service
    </CustomText>
    {services.map((service, i) => (
      <RequestButton
        key={`SRButton-${i}`}
        title={service.service_name}
        onPress={() => open(service)}
        testID={`ServiceRequest- ${service.service_name}`}
      />
    ))}
    {isLoading ? (
      services.length === 0 &&
      [1, 2, 3, 4, 5, 6].map((i) => (
        <Card key={i} viewStyle={styles.empty}>
          <View style={styles.bar} />
        </Card>
      ))
    ) : (
      <View style={services.length === 0 && styles.none}>
        {services.length === 0 && <NoData message="No Data" height={220} />}
        {hasFailed && <TryAgain onPress={reload} />}
      </View>
    )}
  </ScrollView>
)

/**
 * Both list and none grow: the first fills the screen even with little in it, which gives the
 * second room to center the message.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingBottom: 24 },
  heading: { margin: 16, marginBottom: 8, ...getAppFont('Bold') },
  empty: {
    height: 56,
    justifyContent: 'center',
    padding: 18,
    marginHorizontal: 16,
    marginTop: 5,
    marginBottom: 10,
  },
  none: { flexGrow: 1, justifyContent: 'center' },
  bar: { width: 160, height: 13, borderRadius: 6, backgroundColor: theme.colors.lightGray9 },
})
