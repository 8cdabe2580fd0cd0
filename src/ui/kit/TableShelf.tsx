/*
 * Builds a form from a table of fields, on the page and again in a sheet, and shows a filter and
 * two pagers beside it. Both views of the form use the same `form` object, so what is filled in on
 * the page is there in the sheet as well. `open` says which of the sheet and the filter is up,
 * never both.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { theme } from '@/core/theme'
import { KeldButton } from '../buttons/KeldButton'
import { CommunityWallFilter } from '../filter/CommunityWallFilter'
import { FormFields, noDocuments, type FieldTable } from '../forms/FormFields'
import { FormSheet } from '../forms/FormSheet'
import { useForm } from '../hooks/useForm'
import { Pager } from '../Pager'
import { longText, nothing, Shelf } from './Shelf'

const rules = { isRequired: true }
const answers = ['Yes', 'No'].map((title) => ({ value: title, title }))
const { primary, metalicGold, lightGreen } = theme.colors
const colours = [primary, metalicGold, lightGreen]
const page = (backgroundColor: string) => <View style={{ flex: 1, backgroundColor }} />

export function TableShelf() {
  const [open, setOpen] = useState<'form' | 'filter'>()
  const close = () => setOpen(undefined)
  // Only starting values stand here; the rules come with the table of fields below.
  const form = useForm({
    phone: {},
    returning: {},
    guests: { value: 0 },
    papers: noDocuments,
    agreed: { value: false },
  })
  // Typed by the form's own values, so the keys have to agree with the names given to `useForm`.
  const fields: FieldTable<typeof form.values> = {
    phone: { kind: 'phone', label: 'Mobile Number', rules },
    returning: { kind: 'radio', label: 'Been here before?', options: answers, inRow: true, rules },
    guests: { kind: 'counter', label: 'Guests', max: 4, rules },
    papers: { kind: 'documents', rows: [{ key: 'id', label: 'Emirates ID', asterisk: true }] },
    agreed: { kind: 'tick', label: longText, rules },
  }
  // The second pager gets 100 × 3 = 300 pages; index 40 holds colour 40 % 3 = 1, `metalicGold`.
  // The form sheet is mounted only while open, whereas the filter stays mounted and follows
  // `isVisible`.
  return (
    <>
      <Shelf name="A form from a table">
        <View>
          <FormFields form={form} fields={fields} />
        </View>
        <KeldButton title="The same in a sheet" onPress={() => setOpen('form')} />
        <KeldButton title="A filter" onPress={() => setOpen('filter')} />
      </Shelf>
      <Shelf name="Pages">
        <Pager items={colours} page={page} style={{ height: 120 }} />
        <Pager items={Array(100).fill(colours).flat()} first={40} page={page} style={{ height: 120 }} />
      </Shelf>
      {open === 'form' && (
        <FormSheet title="Guest" form={form} fields={fields} action="Save" onSubmit={close} onClose={close} />
      )}
      <CommunityWallFilter
        isVisible={open === 'filter'}
        data={['Amenities', 'Classes'].map((title) => ({ id: title, title }))}
        sendData={nothing}
        onClose={close}
      />
    </>
  )
}
