import type { ReactNode } from 'react'
import { RefreshControl, StyleSheet, useWindowDimensions, View } from 'react-native'
import { dateMonthYear } from '@/core/dates'
import { getAppFont, theme } from '@/core/theme'
import { Inert } from '@/platform/Inert'
import { RowCard } from '@/ui/cards/RowCard'
import { StatusChip } from '@/ui/cards/StatusChip'
import { CustomText } from '@/ui/CustomText'
import { DetailRows, type DetailRow } from '@/ui/DetailRows'
import { FieldScroll } from '@/ui/forms/FieldScroll'
import { LoaderMask } from '@/ui/LoaderMask'
import { Sheet } from '@/ui/sheets/Sheet'
import { TryAgain } from '@/ui/TryAgain'
import { useResume } from './useResume'

interface DetailSheetProps {
  title?: string
  onClose: () => void
  /** Only the cross closes it. */
  firm?: boolean
  /** How the record arrives: until it is there nothing shows, and while it is asked for again nothing can be pressed. */
  load?: { loading: boolean; failed: boolean; reload: () => void }
  /** What is paid for in here. As long as that is due, the record is not read anew by itself. */
  subject?: string
  children: ReactNode
}

/** The sheet in which a record is read, and read anew when it comes back from beneath another screen. */
export function DetailSheet({ title, onClose, firm, load, subject, children }: DetailSheetProps) {
  const { height } = useWindowDimensions()
  useResume(() => load?.reload(), subject)
  return (
    <Sheet
      open
      onClose={onClose}
      title={title}
      firm={firm}
      height={height - 140}
      closeID="ServiceRequest-Details-Close"
    >
      <Inert on={Boolean(load?.loading)} style={styles.page}>
        <FieldScroll
          refreshControl={load && <RefreshControl refreshing={false} onRefresh={load.reload} />}
          contentContainerStyle={styles.content}
        >
          {load?.failed && !load.loading && <TryAgain onPress={load.reload} />}
          {children}
        </FieldScroll>
      </Inert>
      {load?.loading && <LoaderMask backgroundColor="#ffffffb0" color={theme.colors.black} />}
    </Sheet>
  )
}

/** How far it is, and since when. */
export const StatusLine = ({ status, date }: { status?: string; date?: string }) => (
  <View style={styles.line}>
    <StatusChip status={status} />
    <CustomText look="subTitle" style={styles.date}>
      {dateMonthYear(date)}
    </CustomText>
  </View>
)

/** A part of the record. */
export const DetailCard = ({ rows, children }: { rows: readonly DetailRow[]; children?: ReactNode }) => (
  <View style={styles.card}>
    <DetailRows rows={rows} />
    {children}
  </View>
)

/** A card that opens more about it. */
export const DetailButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <RowCard onPress={onPress}>
    <CustomText look="headH6" style={styles.buttonTitle}>
      {title}
    </CustomText>
  </RowCard>
)

export const Heading = ({ children }: { children: string }) => (
  <CustomText look="headH5" role="heading" style={styles.heading}>
    {children}
  </CustomText>
)

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, padding: 20, gap: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  date: { marginLeft: 'auto' },
  card: { gap: 15, padding: 18, borderRadius: 20, backgroundColor: 'rgba(51, 51, 51, .03)' },
  buttonTitle: { flex: 1, ...getAppFont('Medium') },
  heading: { marginTop: 8, ...getAppFont('Bold') },
})
