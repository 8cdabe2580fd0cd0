/*
 * Shows the cheques of one unit, lets the user tick those that can be changed, and starts replace
 * or postpone requests for them. Pressing a kind first asks the server whether such a request is
 * already open; if not, a snapshot of the unit and the ticked cheques is stored and its sheet
 * opens. The sheets are drawn from those snapshots rather than from the list, so a reload or
 * another unit doesn't alter a request under way. When a request is done, its snapshot goes, the
 * ticks are cleared and the list is loaded again.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useNavigation } from '@react-navigation/native'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { sameId, type ServerReply } from '@/core/records'
import type { Id } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { theme } from '@/core/theme'
import { useOneUnit } from '@/flows/place/useOneUnit'
import { askOpenChequeRequest, getCheque } from '@/server/actions/finance'
import { reasonOf } from '@/server/words'
import { Bar } from '@/ui/Bar'
import { BlueButton } from '@/ui/buttons/BlueButton'
import { NavFilterButton } from '@/ui/filter/NavFilterButton'
import { UnitFilter } from '@/ui/filter/UnitFilter'
import { useUnitFilter } from '@/ui/filter/useUnitFilter'
import { CheckBox, DisabledCheck } from '@/ui/forms/CheckBox'
import { useLoad } from '@/ui/hooks/useLoad'
import { useReturn } from '@/ui/hooks/useReturn'
import { useSubmit } from '@/ui/hooks/useSubmit'
import { Touch } from '@/ui/Touch'
import { ChequeCard } from './ChequeCard'
import { ChequeCards } from './ChequeCards'
import { ChequeDetail } from './ChequeDetail'
import { ChequePostponModal } from './ChequePostponModal'
import { ChequeReplaceModal, type RequestSheetProps } from './ChequeReplaceModal'
import { ChequeList, isSelectable, type Cheque } from './cheques'
import { TitleRow } from './TitleRow'

/**
 * The ctype is sent to the server, tells the stored requests apart and marks which sheet is open,
 * so it must be unique to its kind.
 */
const kinds = [
  { title: 'Replace', ctype: 1, Form: ChequeReplaceModal },
  { title: 'Postpone', ctype: 2, Form: ChequePostponModal },
]
type Kind = (typeof kinds)[number]

/** A request holds on to the unit and the cheques that it was begun with, whatever the list shows meanwhile. */
type Request = Kind & Pick<RequestSheetProps, 'asker' | 'cheques' | 'ids'>

const without = ({ ctype }: Kind, all: readonly Request[]) => all.filter((one) => one.ctype !== ctype)

/**
 * The server's own reason comes first. Without one, the message depends on whether err is exactly
 * null.
 */
const whyNot = (reply: ServerReply) => ({
  message:
    reasonOf(reply) ?? (reply.err === null ? 'Something went wrong try later' : 'Could not able to Proceed'),
})

/** The cheques that the user has handed in for one unit. Those far enough ahead can be replaced or postponed. */
export default function MyCheque() {
  const { goBack } = useNavigation()
  const { openFilter, filter } = useUnitFilter()
  const { id_user } = useAppState(({ user }) => user.data)
  const unit = useOneUnit()
  // Without a unit nothing is asked for, and the body is null.
  const load = useLoad(getCheque, unit ? { id_user, id_property: unit.id_property } : null, ChequeList)
  useReturn(load.reload)
  const list = load.data

  const [ticked, setTicked] = useState<readonly Id[]>([])
  // Worked out anew from the list, so a ticked id drops out once its cheque has left the list or
  // can't be selected any more. The result is in the order of the list, not of the ticks, and
  // holds the list's own objects, which the cards rely on when they look themselves up with
  // includes.
  const selected = list?.cheques.filter((cheque) => ticked.includes(cheque.id) && isSelectable(cheque)) ?? []
  const toggle = ({ id }: Cheque) =>
    setTicked((ids) => (ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]))
  const [viewed, setViewed] = useState<{ cheque: Cheque; list: ChequeList }>()
  // Keeps the list along with the cheque, so that the detail can still be read after the screen
  // has moved to another unit.
  const view = (cheque: Cheque) => setViewed(list && { cheque, list })

  // One of each kind: a look at the other leaves what was entered.
  const [requests, setRequests] = useState<readonly Request[]>([])
  // Closing a sheet clears only this. The request stays in the array and its form stays mounted,
  // which is how the entries survive.
  const [open, setOpen] = useState<Kind['ctype']>()
  // Only an answer whose data matches 0 lets a request begin; anything else is a failure and gets
  // its message from whyNot.
  const check = useSubmit(askOpenChequeRequest, { accepts: ({ data }) => sameId(data, 0), failure: whyNot })
  // The unit, the ticks and the selection are those of the render in which the button was pressed.
  // A change made while the answer is awaited can't mix cheques of one unit with another.
  const begin = async (kind: Kind) => {
    const { ok } = await check.send({ id_user, ctype: kind.ctype })
    // Filtered from ticked to keep the order of ticking. If the second cheque of the list is
    // ticked before the first, ids is second, first, while selected stays first, second.
    const ids = ticked.filter((id) => selected.some((cheque) => cheque.id === id))
    if (!ok || !unit) return
    // Takes the place of an earlier request of the same kind. The key of the form is made of
    // ctype, property and ids: the same choice keeps the form and its entries, while a different
    // one, or another order of ticks, mounts a fresh form.
    setRequests((all) => [
      ...without(kind, all),
      { ...kind, asker: { id_user, unit }, cheques: selected, ids },
    ])
    setOpen(kind.ctype)
  }
  // Dropping the request unmounts its form, so the next one of that kind starts empty. A request
  // of the other kind is kept.
  const finish = (kind: Kind) => {
    setRequests((all) => without(kind, all))
    setTicked([])
    load.reload()
  }

  return (
    <View style={styles.screen}>
      <Bar>
        <NavFilterButton onBackPress={goBack} openFilter={openFilter} testID="MyCheque-Back btn" />
        <TitleRow>
          {Boolean(list?.cheques.length) &&
            kinds.map((kind) => (
              <BlueButton key={kind.title} blue title={kind.title} onPress={() => begin(kind)} />
            ))}
        </TitleRow>
      </Bar>
      <ChequeCards
        load={load}
        card={(cheque) => (
          <MyChequeCard
            cheque={cheque}
            newDate={list?.postp.get(cheque.cheque_number)}
            active={selected.includes(cheque)}
            onToggle={toggle}
            onView={view}
          />
        )}
      />
      <UnitFilter {...filter} />
      {viewed && <ChequeDetail {...viewed} onClose={() => setViewed(undefined)} />}
      {requests.map((request) => (
        <request.Form
          key={[request.ctype, request.asker.unit.id_property, ...request.ids].join()}
          asker={request.asker}
          cheques={request.cheques}
          ids={request.ids}
          open={open === request.ctype}
          onClose={() => setOpen(undefined)}
          onDone={() => finish(request)}
        />
      ))}
    </View>
  )
}

interface MyChequeCardProps {
  cheque: Cheque
  newDate?: string
  active: boolean
  onToggle: (cheque: Cheque) => void
  onView: (cheque: Cheque) => void
}

/**
 * The whole card acts like its checkbox when the cheque can be selected. Otherwise the box is
 * disabled and the card opens the detail, but only if the status name is exactly 'Pending'; with
 * another name a press does nothing.
 */
function MyChequeCard({ onToggle, onView, ...card }: MyChequeCardProps) {
  const { cheque, active } = card
  const name = `Cheque ${cheque.cheque_number}`
  if (isSelectable(cheque)) {
    const toggle = () => onToggle(cheque)
    const box = <CheckBox size={22} label="cheque" name={name} active={active} onChange={toggle} />
    return <ChequeCard {...card} status={cheque.name} box={box} onPress={toggle} />
  }
  const view = cheque.name === 'Pending' ? () => onView(cheque) : undefined
  return (
    <ChequeCard {...card} status={cheque.name} box={<DisabledCheck size={22} />} onPress={view}>
      {view && (
        <Touch onPress={view} accessibilityLabel={`View ${name}`} hitSlop={10}>
          <ChevronRight size={20} color={theme.colors.lightGray2} />
        </Touch>
      )}
    </ChequeCard>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: theme.colors.lightGray1 } })
