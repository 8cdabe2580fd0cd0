/*
 * Draws the tab of classes: a search field, the heading of a chosen day, and the list of cards.
 * What is typed goes to the object from useClasses, which answers with the rows to show and the
 * load they come from, so no list state is held here. The first card is wrapped so that it
 * measures itself and places a guide mark near its foot.
 */
import { useRef, useState, type ComponentRef, type ReactNode } from 'react'
import { StyleSheet, TextInput, View } from 'react-native'
import Search from 'lucide-react-native/icons/search'
import { useSafeAreaFrame } from 'react-native-safe-area-context'
import { dateMonthYear } from '@/core/dates'
import { theme } from '@/core/theme'
import { reasonOf } from '@/server/words'
import { Card } from '@/ui/cards/Card'
import { CustomText, textLook } from '@/ui/CustomText'
import { noOutline } from '@/ui/forms/FieldFrame'
import { GuideMark } from '@/ui/guide/GuideMark'
import { go } from '@/ui/navigation/go'
import { CardList } from '../CardList'
import type { TabProps } from '../home/TabProps'
import { looks } from '../looks'
import { Classes } from './Classes'
import type { ClassList } from './useClasses'

const noneYet =
  'We’re currently working on a comprehensive program of classes that would cover health and fitness for all age groups for your community. Please check back again soon.'

export function ClassListings({ communityId, info, classes }: TabProps & { classes: ClassList }) {
  const { load, shown, typed, isSearch, isInitial, day } = classes
  // A failed search is explained above the rows, because the earlier ones stay on show beneath it.
  // The words vanish while a new attempt is loading. A failure of the plain list gets no words
  // here.
  const reason = isSearch && load.failed && !load.loading && reasonOf(load.reply)
  // Typing already changes the search through classes.search, so submitting the field merely
  // repeats it, and does nothing while the field is empty. The long text for an empty list appears
  // when no search, day or favourites narrow it; otherwise "No Data" stands there.
  return (
    <>
      <Card viewStyle={styles.search}>
        <Search size={20} color={lightGray2} />
        <TextInput
          value={typed}
          onChangeText={classes.search}
          onSubmitEditing={typed ? load.reload : undefined}
          placeholder="Search"
          placeholderTextColor={lightGray2}
          accessibilityLabel="Search"
          returnKeyType="search"
          autoCorrect={false}
          style={styles.input}
        />
      </Card>
      {day ? (
        <CustomText role="heading" style={[looks.title, styles.day]}>
          {dateMonthYear(day)}
        </CustomText>
      ) : null}
      <CardList
        load={load}
        rows={shown}
        card={(one, i) => (
          <Explained isFirst={i === 0}>
            <Classes
              key={one.id_programs}
              values={one}
              onPress={() => go('ClassDetails', { id: one.id_programs, communityId, classData: one.whole })}
              onFavPress={() => void classes.favour(one)}
            />
          </Explained>
        )}
        head={reason && <CustomText style={[looks.text, styles.reason]}>{reason}</CustomText>}
        none={isInitial ? noneYet : 'No Data'}
        refusesNone={!isSearch}
        onPull={info.reload}
      />
    </>
  )
}

/**
 * Used both for the size of the mark and for the limit of its position, so the two must change
 * together.
 */
const markSize = 150
/**
 * The mark requires handlers, but pressing it changes nothing in this component.
 */
const nothing = () => undefined

/** Points out the button at the foot of the first card, to whoever is here for the first time. */
function Explained({ isFirst, children }: { isFirst: boolean; children: ReactNode }) {
  const screen = useSafeAreaFrame()
  const card = useRef<ComponentRef<typeof View>>(null)
  // Nought means not yet measured, and the mark is drawn for positions above nought alone. Without
  // that test it would first appear at the top edge.
  const [top, setTop] = useState(0)
  // Places the mark 115 above the foot of the card, but no lower than one mark's height from the
  // bottom of the screen. On a screen 800 high, a card at 200 that is 500 high gives 585. The same
  // card at 400 would give 785 and is held at 650. Measuring must wait for onLayout, as the card
  // has no position before it.
  const measure = () =>
    card.current?.measureInWindow((_x, y, _width, height) =>
      setTop(Math.floor(Math.min(y + height - 115, screen.height - markSize))),
    )
  return (
    <View ref={card} onLayout={isFirst ? measure : undefined}>
      {children}
      {top > 0 && (
        <GuideMark
          name="class"
          visible
          title="Classes and Offerings"
          description="Easy as 1,2,3. Select, Add details required, and complete your booking."
          left="50%"
          top={top}
          markSize={markSize}
          onButtonPress={nothing}
          onMarkPress={nothing}
        />
      )}
    </View>
  )
}

/**
 * Stands below the components that use it. That works because they read it when they render, after
 * the whole module has run.
 */
const { lightGray2 } = theme.colors
const styles = StyleSheet.create({
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 16,
    gap: 10,
    marginTop: 16,
    marginBottom: 4,
    paddingHorizontal: 14,
  },
  input: { flex: 1, minWidth: 0, height: 46, ...textLook('headH6'), ...noOutline },
  day: { marginHorizontal: 16, marginTop: 10 },
  reason: { marginTop: 24, textAlign: 'center' },
})
