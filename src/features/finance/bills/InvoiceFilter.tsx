/*
 * Loads one invoice by its id and lays it out in a sheet: its number, how late or early it is,
 * three key facts, then a row for each charge. The id comes from the caller and the unit from the
 * kept selection; useLoad sends both and reads the reply through the InvoiceDetail shape, which
 * also gives Invoices its props. Loaded stands between the request and that layout, so the layout
 * deals only with a reply that has been read.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { numberFormat } from '@/core/amounts'
import { dateMonthYear, overdueDate } from '@/core/dates'
import { amount, part, record, rows, text, type Id, type Read } from '@/core/shapes'
import { theme } from '@/core/theme'
import { Heading } from '@/flows/details/DetailSheet'
import { invoices } from '@/server/actions/finance'
import { CustomText } from '@/ui/CustomText'
import { DetailRows } from '@/ui/DetailRows'
import { useLoad } from '@/ui/hooks/useLoad'
import { useKeptSelection } from '@/ui/hooks/useSelection'
import { Loaded } from '@/ui/Loaded'
import { Sheet } from '@/ui/sheets/Sheet'
import { looks } from '../looks'
import { dueText } from './invoices'

const InvoiceDetail = record({
  billInfo: part({ billing_number: text, due_date: text, property_name: text, amount }),
  billDetails: rows(record({ descriptions: text, gross_amount: amount })),
})

/**
 * An absent amount leaves its place blank, while 0 is still formatted as an amount.
 */
const figure = (value?: number) => (value === undefined ? '' : numberFormat(value))

/** The sheet in which one invoice of the current unit is read. */
export function InvoiceFilter({ id, onClose }: { id: Id; onClose: () => void }) {
  const { ids } = useKeptSelection()
  const load = useLoad(invoices, { id, id_unit_arr: [ids.id_unit] }, InvoiceDetail)
  return (
    <Sheet open onClose={onClose} title="Invoice" height={420}>
      <ScrollView contentContainerStyle={styles.page}>
        <Loaded load={load}>{(detail) => <Invoices {...detail} />}</Loaded>
      </ScrollView>
    </Sheet>
  )
}

/**
 * The colour and the words rest on the same test of due_date: overdueDate picks red or green here,
 * and inside dueText it picks "overdue" or "Due in". Without a date dueText gives an empty string,
 * so no colour shows.
 */
const Invoices = ({ billInfo, billDetails }: Read<typeof InvoiceDetail>) => (
  <>
    <View>
      <Heading>{`Invoice #${billInfo.billing_number}`}</Heading>
      <CustomText look="body" style={overdueDate(billInfo.due_date) ? styles.late : styles.early}>
        {dueText(billInfo.due_date, (length) => `Due in ${length}`)}
      </CustomText>
      <DetailRows
        inLines
        rows={[
          ['Unit#', billInfo.property_name],
          ['Amount', figure(billInfo.amount)],
          ['Due Date', dateMonthYear(billInfo.due_date)],
        ]}
      />
    </View>
    {billDetails.length > 0 && (
      <View style={looks.pair}>
        <CustomText look="body" style={[looks.fill, looks.strong]}>
          Description
        </CustomText>
        <View style={styles.right}>
          <CustomText look="body" style={looks.strong}>
            Net Amount
          </CustomText>
          <CustomText look="body3">(5% VAT)</CustomText>
        </View>
      </View>
    )}
    {billDetails.map(({ descriptions, gross_amount }, i) => {
      // The text before the first star is the name and the part after it the note:
      // "Cleaning*January" gives "Cleaning" and "January", and the star is put back when the note
      // is drawn. Parts after a second star are not shown.
      const [name, note = ''] = descriptions.split('*')
      return (
        <View key={i} style={looks.pair}>
          <View style={looks.fill}>
            <CustomText look="body">{name}</CustomText>
            <CustomText look="subTitle">*{note}</CustomText>
          </View>
          <CustomText look="body" style={looks.strong}>
            {figure(gross_amount)}
          </CustomText>
        </View>
      )
    })}
  </>
)

const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: 20, paddingTop: 8, gap: 14 },
  late: { color: theme.colors.red },
  early: { color: theme.colors.green },
  right: { alignItems: 'flex-end' },
})
