/*
 * Puts together the home of one community: a bar with buttons and the tab strip, the body of the
 * chosen tab, and the sheets that can open over it. The community's info is loaded once here and
 * handed to the tabs, the strip, the post modal and the wall's filter. The chosen tab itself
 * belongs to the parent and changes through `onTab`. Wall, classes and storage keep their state in
 * hooks called here, because a tab's body is unmounted when another one is shown.
 */
import { useState, type ReactNode } from 'react'
import { View } from 'react-native'
import Heart from 'lucide-react-native/icons/heart'
import Funnel from 'lucide-react-native/icons/funnel'
import Star from 'lucide-react-native/icons/star'
import { CommunityTab, type CommunityTabId } from '@/core/communityTabs'
import type { Id } from '@/core/shapes'
import { getCommunityInfo } from '@/server/actions/community'
import { Bar } from '@/ui/Bar'
import { CommunityWallFilter, everything } from '@/ui/filter/CommunityWallFilter'
import { NavFilterButton } from '@/ui/filter/NavFilterButton'
import { UnitFilter } from '@/ui/filter/UnitFilter'
import { useUnitFilter } from '@/ui/filter/useUnitFilter'
import { useLoad } from '@/ui/hooks/useLoad'
import { useClose } from '@/ui/navigation/useClose'
import { AmenityListing } from '../amenities/AmenityListing'
import { CalendarCard } from '../calendar/CalendarCard'
import { CalendarTab } from '../calendar/CalendarTab'
import { calenderFiltData, onlyEvents } from '../calendar/marks'
import { ClassesFilter } from '../classes/ClassesFilter'
import { ClassListings } from '../classes/ClassListings'
import { useClasses } from '../classes/useClasses'
import { GalleryImage } from '../gallery/GalleryImage'
import { IconButton } from '../IconButton'
import { CommunityInfo } from '../info'
import { looks } from '../looks'
import { StorageFilter } from '../storage/StorageFilter'
import { StorageListing } from '../storage/StorageListing'
import { useStorage } from '../storage/useStorage'
import { CommunityListingWall } from '../wall/CommunityListingWall'
import { CommunityModal } from '../wall/CommunityModal'
import { categoriesOf } from '../wall/posts'
import { useWall } from '../wall/useWall'
import { CommunityDocument } from './CommunityDocument'
import { Description } from './Description'
import { RatePreferenceModel } from './RatePreferenceModel'
import { TabStrip } from './TabStrip'
import { useLastFlags } from './useLastFlags'

interface CommunityHomeProps {
  communityId: Id
  tab: CommunityTabId
  onTab: (tab: CommunityTabId) => void
  /** The post that the user came for. */
  openedFor?: Id
}

/**
 * Short names for the tab ids, used below as computed keys and in comparisons with `tab` and
 * `open`.
 */
const { description, events, amenities, classes, calendar, gallery, wall, documents, storage } = CommunityTab

/** The tabs of one community, and what outlasts a change between them: the filters and the open post. */
export function CommunityHome({ communityId, tab, onTab, openedFor }: CommunityHomeProps) {
  const leave = useClose()
  const { openFilter, filter } = useUnitFilter()
  /** The survey, or the filter of a tab. */
  const [open, setOpen] = useState<'survey' | CommunityTabId>()
  // One `close` serves the survey and the filter sheets, since `open` holds a single value and so
  // at most one of them is visible. The unit filter keeps its own state in `useUnitFilter`.
  const close = () => setOpen(undefined)
  // `everything` stands for no filter on the wall, as `onlyEvents` does for the calendar: the
  // funnel gets its dot once the value differs from it.
  const [category, setCategory] = useState<Id>(everything)
  const [calenderSelect, setCalenderSelect] = useState<Id>(onlyEvents)
  /** Counts the taps on the strip: each begins its tab at the top. */
  const [taps, setTaps] = useState(0)

  const info = useLoad(getCommunityInfo, { id_community: communityId }, CommunityInfo)
  // The strip falls back on these flags until `info.data` is there, and they may be undefined too.
  const lastFlags = useLastFlags()
  const given = { communityId, info }
  // The wall's posts are held here and not in its tab, because the events tab opens posts through
  // `openEvent` and `CommunityModal` is rendered beside whichever tab is shown.
  const posts = useWall(given, { isShown: tab === wall, openedFor, leave })
  // The calendar needs the classes as well, but only while its choice goes beyond events, hence
  // the second flag besides `isShown`.
  const offers = useClasses(communityId, {
    isShown: tab === classes,
    isMarked: tab === calendar && calenderSelect !== onlyEvents,
  })
  const stores = useStorage(communityId, tab === storage)

  // A tap on the strip drops the filters of classes and storage, while the wall's category and the
  // calendar's choice stay. The new count changes the key of the tab panel, so even a tap on the
  // tab already chosen mounts its body afresh.
  const changeID = (id: CommunityTabId) => {
    offers.showAll()
    stores.showAll()
    setTaps(taps + 1)
    onTab(id)
  }
  // Calls `onTab` directly: going through `changeID` would run `offers.showAll()` and undo the day
  // that was just set.
  const showClassesOf = (day: string) => {
    offers.showDay(day)
    onTab(classes)
  }

  /** The tabs that have a filter, and whether it is at work. */
  const filtered: Partial<Record<CommunityTabId, boolean>> = {
    [classes]: offers.isFiltered,
    [calendar]: calenderSelect !== onlyEvents,
    [wall]: category !== everything,
    [storage]: stores.isFiltered,
  }

  // The record must name every tab id, so a new id without a body fails type checking. Elements
  // are made for all tabs on each render, but only `bodies[tab]` is mounted. The wall is keyed by
  // its category, so another category starts it from scratch.
  const bodies: Record<CommunityTabId, ReactNode> = {
    [description]: <Description {...given} />,
    [events]: <CalendarCard {...given} onPressEvent={posts.openEvent} />,
    [amenities]: <AmenityListing {...given} />,
    [classes]: <ClassListings {...given} classes={offers} />,
    [calendar]: (
      <CalendarTab
        {...given}
        choice={calenderSelect}
        classes={offers}
        onEventDay={() => onTab(wall)}
        onClassDay={showClassesOf}
      />
    ),
    [gallery]: <GalleryImage {...given} />,
    [wall]: <CommunityListingWall key={category} {...given} wall={posts} category={category} />,
    [documents]: <CommunityDocument {...given} />,
    [storage]: <StorageListing {...given} storage={stores} />,
  }

  return (
    <View style={looks.screen}>
      <Bar>
        <NavFilterButton onBackPress={leave} openFilter={openFilter} unitFilter={false}>
          <IconButton Icon={Star} name="Rate Your Community Preferences" onPress={() => setOpen('survey')} />
          {tab === classes && (
            <IconButton
              Icon={Heart}
              name="Favourites"
              on={offers.favourites}
              onPress={offers.toggleFavourites}
            />
          )}
          {tab in filtered && (
            <IconButton Icon={Funnel} name="Filter" dotted={filtered[tab]} onPress={() => setOpen(tab)} />
          )}
        </NavFilterButton>
        <TabStrip flags={info.data ?? lastFlags} selected={tab} onPress={changeID} />
      </Bar>
      <View key={taps} role="tabpanel" style={looks.rest}>
        {bodies[tab]}
      </View>

      <CommunityModal info={info} wall={posts} />
      <UnitFilter {...filter} display_type="community" />
      <RatePreferenceModel isVisible={open === 'survey'} closeModal={close} communityId={communityId} />
      <CommunityWallFilter
        isVisible={open === wall}
        data={categoriesOf(info.data?.discussion_posts ?? [])}
        value={category}
        sendData={setCategory}
        onClose={close}
      />
      <CommunityWallFilter
        isVisible={open === calendar}
        data={calenderFiltData}
        value={calenderSelect}
        sendData={setCalenderSelect}
        onClose={close}
      />
      <ClassesFilter isVisible={open === classes} sendData={offers.filter} closeModal={close} />
      <StorageFilter
        isVisible={open === storage}
        data={stores.choices}
        sendData={stores.filter}
        closeModal={close}
      />
    </View>
  )
}
