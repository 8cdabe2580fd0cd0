import { useState } from 'react'
import { sameId } from '@/core/records'
import { mapped, ofReply, part, read, record, rows, text, type Id } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { aClassFavorite, getBookedClass, searchClasss } from '@/server/actions/bookings'
import { direct } from '@/server/call'
import { classListApi } from '@/server/requests/bookings'
import { showResult } from '@/ui/dialogs/showResult'
import { useLoad } from '@/ui/hooks/useLoad'
import { useReturn } from '@/ui/hooks/useReturn'
import { useSelection } from '@/ui/hooks/useSelection'
import { useSubmit } from '@/ui/hooks/useSubmit'
import { beginsOn } from '../calendar/marks'
import { ClassRows, type ClassData } from './classData'

const classList = direct(classListApi)
const Booked = rows(record({ start_date: text, pstart_date: text }))
const Found = ofReply(
  mapped(part({ status: text, data: ClassRows }), ({ status, data }) =>
    status === 'success' ? data : undefined,
  ),
)
const Changed = part({ status: text, msg: text })

/** What the list is narrowed by, one thing at a time. */
interface Narrowing {
  favourites?: boolean
  day?: string
  /** What the server searches for: the typed text, or the rows of the filter. */
  keys?: readonly string[]
  typed?: string
  /** What stood there when the last letter was typed: it stays until the server has found something else. */
  before?: readonly ClassData[]
}

/** The classes of a community: shown on their tab, or marked in the calendar. */
export function useClasses(id_community: Id, { isShown, isMarked }: { isShown: boolean; isMarked: boolean }) {
  const { id_user } = useAppState(({ user }) => user.data)
  const { id_unit } = useSelection().ids
  const [{ favourites = false, day, keys, typed = '', before }, narrow] = useState<Narrowing>({})

  const isNeeded = isShown || isMarked
  const kind = isShown && favourites && { class_type: 1 }
  const list = useLoad(classList, isNeeded ? { ...kind, id_community, id_user } : null, ClassRows)
  const booked = useLoad(getBookedClass, isNeeded ? { id_unit, id_user } : null, Booked)
  const found = useLoad(searchClasss, keys ? { id_community, search_key: JSON.stringify(keys) } : null, Found)
  const favourite = useSubmit(aClassFavorite, {
    accepts: ({ data }) => read(Changed, data).status === 'success',
  })
  // On a class's own screen the user may have favoured or booked it.
  useReturn(list.reload)
  useReturn(booked.reload)

  /** A search does not know who asks, so its hearts are taken from the user's own list. */
  const withHeart = (one: ClassData) =>
    list.data?.find((own) => sameId(own.id_programs, one.id_programs)) ?? one
  const shown = keys
    ? (found.data ?? before)?.map(withHeart)
    : day
      ? list.data?.filter(beginsOn(day))
      : list.data

  return {
    list,
    booked,
    /** Where the classes on the tab come from. */
    load: keys ? found : list,
    shown,
    isSearch: Boolean(keys),
    isInitial: !keys && !day && !favourites,
    isFiltered: Boolean(keys?.length && !typed),
    favourites,
    typed,
    day,

    showAll: () => narrow({ favourites }),
    showDay: (chosen: string) => narrow({ day: chosen }),
    toggleFavourites: () => narrow({ favourites: !favourites }),
    filter: (chosen: readonly string[]) => {
      narrow({ keys: chosen })
      found.reload()
    },
    search: (words: string) => narrow(words ? { keys: [words], typed: words, before: shown } : {}),
    favour: async ({ id_programs, is_favorite }: ClassData) => {
      const { ok, reply } = await favourite.send({
        id_program: id_programs,
        id_user,
        status: is_favorite ? 0 : 1,
      })
      if (!ok) return
      list.reload()
      const usual = is_favorite ? undefined : 'Added Sucessfully!'
      await showResult({ title: 'Success', message: read(Changed, reply.data).msg || usual })
    },
  }
}

export type ClassList = ReturnType<typeof useClasses>
