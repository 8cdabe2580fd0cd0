/*
 * Holds the parts that the cheque request sheets are built from: the scrolling sheet itself, the
 * block for one chosen cheque, and the bill at the foot. The calling form puts its fields inside
 * these and passes down its charges, its readiness and its recheck. The bill then decides, from
 * the standing of that recheck, whether the request can be sent, has to wait, or is closed.
 */
import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { numberFormat } from '@/core/amounts'
import { dateMonthYear } from '@/core/dates'
import { amount, read } from '@/core/shapes'
import { getAppFont, theme } from '@/core/theme'
import { Heading } from '@/flows/details/DetailSheet'
import type { useRecheck } from '@/flows/details/useRecheck'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { NoData } from '@/ui/cards/NoData'
import { CustomText } from '@/ui/CustomText'
import { DetailRows } from '@/ui/DetailRows'
import { ErrorText } from '@/ui/forms/ErrorText'
import { FieldScroll } from '@/ui/forms/FieldScroll'
import { Loader } from '@/ui/Loader'
import { Sheet } from '@/ui/sheets/Sheet'
import { TryAgain } from '@/ui/TryAgain'
import type { Cheque } from './cheques'

/**
 * Whatever is left after isEmpty and children is passed straight on to Sheet.
 */
interface ChequeSheetProps extends Pick<ComponentProps<typeof Sheet>, 'open' | 'title' | 'onClose'> {
  /** No cheque was chosen. */
  isEmpty?: boolean
  /**
   * Replaced by the notice when isEmpty is true, so a form needs no empty state of its own.
   */
  children: ReactNode
}

/** The sheet in which a request about cheques is filled in. */
export const ChequeSheet = ({ isEmpty, children, ...sheet }: ChequeSheetProps) => (
  <Sheet {...sheet}>
    <FieldScroll contentContainerStyle={styles.page}>
      {isEmpty ? <NoData message="Please select one or more valid cheques." /> : children}
    </FieldScroll>
  </Sheet>
)

/** One of the chosen cheques, over what is asked about it. */
export function ChosenCheque({
  cheque,
  index,
  children,
}: {
  cheque: Cheque
  /**
   * Counts from 0; the heading and the accessibility label add 1, so index 0 reads "Cheque 1".
   */
  index: number
  children: ReactNode
}) {
  // An amount that can't be read gives undefined and is shown as an empty string. The test is
  // against undefined and not for truth, so an amount of 0 is still formatted.
  const figure = read(amount, cheque.cheque_amount)
  return (
    <View role="group" aria-label={`Cheque ${index + 1}`} style={styles.cheque}>
      <View>
        <Heading>{`Cheque ${index + 1}`}</Heading>
        <DetailRows
          inLines
          rows={[
            ['Cheque', cheque.cheque_number],
            ['Cheque Date', dateMonthYear(cheque.cheque_date)],
            ['Cheque Amount', figure === undefined ? '' : numberFormat(figure)],
          ]}
        />
      </View>
      <View>{children}</View>
    </View>
  )
}

/**
 * A charge given as a string is set in bold text, while an element, such as a loader, is drawn as
 * it is. Names serve as keys, so they must differ within one bill. An empty list leaves out the
 * whole box.
 */
interface BillProps {
  /** A charge that is not known shows a dash. */
  charges: readonly (readonly [name: string, amount: ReactNode])[]
  action: string
  /** False fades the button. It still takes the press: to say what is missing. */
  isReady: boolean
  /**
   * Its standing picks what is drawn under the charges: 'open' the button, 'asking' a loader,
   * 'unknown' a retry that calls askAgain, and 'over' a closing message. The button exists only
   * while the standing is 'open'.
   */
  recheck: ReturnType<typeof useRecheck>
  /**
   * Also called when isReady is false, so the form must check for itself before it sends.
   */
  onSubmit: () => void
}

/** What the request costs, and the button that sends it for as long as it can be made. */
export const Bill = ({ charges, action, isReady, recheck: { standing, askAgain }, onSubmit }: BillProps) => (
  <View style={styles.bill}>
    {charges.length > 0 && (
      <View style={styles.charges}>
        {charges.map(([name, charge]) => (
          <View key={name} style={styles.charge}>
            <CustomText look="body">{name}</CustomText>
            {charge && typeof charge !== 'string' ? (
              charge
            ) : (
              <CustomText look="body" style={getAppFont('Bold')}>
                {charge || '–'}
              </CustomText>
            )}
          </View>
        ))}
      </View>
    )}
    {standing === 'open' && <KeldButton title={action} active faded={!isReady} onPress={onSubmit} />}
    {standing === 'asking' && <Loader height={{ minHeight: 48 }} />}
    {standing === 'unknown' && <TryAgain onPress={askAgain} />}
    {standing === 'over' && <ErrorText>This request can no longer be made for these cheques.</ErrorText>}
  </View>
)

const styles = StyleSheet.create({
  page: { minHeight: 280, padding: 20, paddingTop: 12, paddingBottom: 28 },
  cheque: { gap: 14 },
  bill: { gap: 16, marginTop: 8 },
  charges: { gap: 8, padding: 14, borderRadius: 12, backgroundColor: theme.colors.backgroundColor },
  charge: {
    minHeight: 22,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
  },
})
