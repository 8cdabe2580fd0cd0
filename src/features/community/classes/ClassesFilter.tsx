/*
 * Offers the orders and kinds of classes as tick boxes in a sheet and hands the ticked ones over
 * on "Done". Ticks live in this component's state, apart from the list they narrow, so a tick
 * alone changes nothing outside.
 */
import { Fragment, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from '@/ui/CustomText'
import { TickField } from '@/ui/forms/TickField'
import { Sheet } from '@/ui/sheets/Sheet'
import { toggled } from '../toggled'

/**
 * The outer keys are the headings, and the inner keys are what is handed over and searched for, so
 * renaming one changes the request. The titles are just labels.
 */
const classFilterData = {
  Sort: { sort_old: 'Old', sort_new: 'New', sort_price: 'Price high to price low' },
  Filter: {
    sort_kids: 'Kids',
    sort_adults: 'Adults',
    sort_fitness: 'Fitness',
    sort_lifestyle: 'Lifestyle classes',
  },
}

interface ClassesFilterProps {
  isVisible: boolean
  sendData: (chosen: readonly string[]) => void
  closeModal: () => void
}

/** Any number of orders and kinds. They stay ticked while the sheet is closed. */
export function ClassesFilter({ isVisible, sendData, closeModal }: ClassesFilterProps) {
  // Holds the ids in the order of ticking, not of the table: Kids and then New gives sort_kids
  // before sort_new.
  const [chosen, setChosen] = useState<string[]>([])
  // Sends the choice even if it is the same as before, which lets "Done" repeat a filter that
  // failed. With nothing ticked an empty list goes out. Closing the sheet in another way sends
  // nothing but keeps the ticks.
  const done = () => {
    sendData(chosen)
    closeModal()
  }
  return (
    <Sheet
      open={isVisible}
      firm
      onClose={closeModal}
      title="Sort and Filter"
      action={{ title: 'Done', onPress: done }}
    >
      <ScrollView contentContainerStyle={styles.body}>
        {Object.entries(classFilterData).map(([band, options]) => (
          <Fragment key={band}>
            <CustomText look="body" role="heading" style={styles.band}>
              {band}
            </CustomText>
            {Object.entries(options).map(([id, title]) => (
              <TickField
                key={id}
                label={title}
                value={chosen.includes(id)}
                onChangeText={() => setChosen(toggled(chosen, id))}
                style={styles.row}
              />
            ))}
          </Fragment>
        ))}
      </ScrollView>
    </Sheet>
  )
}

const styles = StyleSheet.create({
  body: { paddingBottom: 20 },
  band: {
    marginBottom: 6,
    paddingVertical: 10,
    paddingHorizontal: 20,
    backgroundColor: theme.colors.backgroundColor,
    ...getAppFont('Bold'),
  },
  row: { marginHorizontal: 20 },
})
