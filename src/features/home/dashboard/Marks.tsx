/*
 * Draws two guide marks over the dashboard, one for the trips and then one for the side menu.
 * Nothing is drawn until the header has been shown and uncovered for 1.5 seconds at a stretch. The
 * button of the first mark brings the second half a second later.
 */
import { useEffect, useState } from 'react'
import { useWindowDimensions } from 'react-native'
import { useSafeAreaFrame } from 'react-native-safe-area-context'
import { go } from '@/ui/navigation/go'
import { GuideMark } from '@/ui/guide/GuideMark'
import { useIsCovered } from '../useIsCovered'

/** Becomes true, and stays so, when the header has been in plain sight for a moment. */
function useFirstCalm(isHeaderShown: boolean) {
  const covered = useIsCovered() || !isHeaderShown
  const [isCalm, setIsCalm] = useState(false)
  useEffect(() => {
    if (covered || isCalm) return
    // A change of covered clears this timer, so the wait starts from zero: covered after 1000 ms
    // and clear again means another full 1500. Once calm, no timer is set any more.
    const timer = setTimeout(() => setIsCalm(true), 1500)
    return () => clearTimeout(timer)
  }, [covered, isCalm])
  return isCalm
}

/** Explains two controls, one after the other, to whoever is here for the first time. */
export function Marks({ isHeaderShown, openTrips }: { isHeaderShown: boolean; openTrips: () => void }) {
  const { width } = useSafeAreaFrame()
  const { height } = useWindowDimensions()
  const [showMore, setShowMore] = useState(false)
  // The hook runs on each render, before the decision to return, so the order of hooks stays the
  // same.
  if (!useFirstCalm(isHeaderShown)) return null
  return (
    <>
      <GuideMark
        name="mor"
        title="Out of Home mode"
        description='Planning a trip? Enjoy your holiday with peace of mind with the new "Out of Home" '
        visible
        markSize={100}
        top={0}
        left={width - 180}
        onButtonPress={() => setTimeout(() => setShowMore(true), 500)}
        onMarkPress={openTrips}
      />
      <GuideMark
        name="mor"
        title="More details"
        description="Update your profile, access your service requests, check your inbox and more from here."
        visible={showMore}
        markSize={150}
        top={height - 120}
        left={width - 120}
        onButtonPress={() => undefined}
        onMarkPress={() => go('SideMenu')}
      />
    </>
  )
}
