import { useState } from 'react'
import type { Fields } from '@/core/records'
import { isOwner } from '@/core/roles'
import { useAppState } from '@/core/store'
import { useLoad } from '@/ui/hooks/useLoad'
import { RequestComment } from '@/flows/details/RequestComment'
import type { RequestRow } from '../hub/services'
import { Activities } from '@/flows/details/Activities'
import { DetailButton, DetailCard, DetailSheet, StatusLine } from '@/flows/details/DetailSheet'
import { EntryList } from './EntryList'
import type { Draft } from './Kind'
import { kindOf, kindOfRecord } from './kinds'
import { fillRows, type Rows } from './rows'
import { sources } from './sources'

interface RequestDetailsProps {
  request: RequestRow
  onClose: () => void
  /** Something was done about it: the list is out of date. */
  onChanged: () => void
}

function Details({ request, onClose, onChanged }: RequestDetailsProps) {
  const { id_service_category: category } = request
  const { source } = kindOf(category)
  const user = useAppState(({ user }) => user.data)
  const { data, failed, loading, reload } = useLoad(source.load, source.body(request))
  // What an earlier answer said may be over by now: nobody acts on it.
  const answer: Fields = (!failed && data) || {}
  const record: Fields | undefined = answer[source.record]

  const [isCommenting, setIsCommenting] = useState(false)
  const [hasComment, setHasComment] = useState(false)
  const [draft, setDraft] = useState<Draft>({ files: {} })
  const refresh = () => {
    reload()
    onChanged()
  }

  const number = record?.[source.number]
  const { rows, entries, Action } = kindOfRecord(category, record)
  const list: Fields[] = (entries && answer[entries.of]) ?? []
  const rowsOf = (rows: Rows, of: Fields) => fillRows(rows, of, answer, isOwner(user))
  return (
    <DetailSheet title={number && `#${number}`} onClose={onClose} load={{ loading, failed: !record, reload }}>
      {record && (
        <>
          {source.status && <StatusLine status={source.status(record)} date={record[source.date!]} />}
          <DetailCard rows={rowsOf(rows, record)} />
          {Action && (
            <Action {...{ request, record, answer, hasComment, draft, setDraft }} onDone={refresh} />
          )}
          {entries && list.length > 0 && (
            <EntryList {...entries} entries={list} rowsOf={(entry) => rowsOf(entries.rows, entry)} />
          )}
          {answer.servicesResponse?.length > 0 && <Activities comments={answer.servicesResponse} />}
          {source === sources.service && record.serv_status !== 'Closed' && (
            <DetailButton title="Add Comment" onPress={() => setIsCommenting(true)} />
          )}
          <RequestComment
            record={record}
            open={isCommenting}
            onClose={() => setIsCommenting(false)}
            onSent={() => {
              setHasComment(true)
              reload()
            }}
          />
        </>
      )}
    </DetailSheet>
  )
}

/** One request in full. What is chosen, typed and picked here belongs to it alone. */
export const RequestDetails = (props: RequestDetailsProps) => (
  <Details key={props.request.request_id} {...props} />
)
