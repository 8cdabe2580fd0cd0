/*
 * Shows one service request in a sheet. The category picks the source to load from and the reader
 * of the answer, and what is read fills the rows, the action, the entries, the earlier comments
 * and the form for a new one. The action and the form meet in the state kept here, so that the
 * action learns of a sent comment. Both load the details again when they are done, and the action
 * also tells the list.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { isOwner } from '@/core/roles'
import { useAppState } from '@/core/store'
import { Activities } from '@/flows/details/Activities'
import { DetailCard, DetailSheet, StatusLine } from '@/flows/details/DetailSheet'
import { RequestComment } from '@/flows/details/RequestComment'
import { useLoad } from '@/ui/hooks/useLoad'
import { LayerBoundary } from '@/ui/layers/LayerBoundary'
import { keyOf, subjectOf, type RequestRow } from '../hub/services'
import { EntryList } from './EntryList'
import type { Draft } from './Kind'
import { detailsOf, kindOf } from './kinds'

interface RequestDetailsProps {
  request: RequestRow
  onClose: () => void
  /** Something was done about it: the list is out of date. */
  onChanged: () => void
}

function Details({ request, onClose, onChanged }: RequestDetailsProps) {
  const { id_service_category: category } = request
  const { source } = kindOf(category)
  const forOwner = useAppState(({ user }) => isOwner(user.data))
  const load = useLoad(source.load, source.body(request), detailsOf(category))
  const { data: details, reload } = load

  // Goes to true once a comment was sent from here and never back, so it outlives the reload that
  // follows.
  const [hasComment, setHasComment] = useState(false)
  // Kept above the action, so that a reload does not lose the files that were picked.
  const [draft, setDraft] = useState<Draft>({ files: {} })
  const onDone = () => {
    reload()
    onChanged()
  }
  return (
    <DetailSheet
      title={details?.number && `#${details.number}`}
      onClose={onClose}
      load={load}
      subject={subjectOf(request)}
    >
      {details && (
        // What an earlier answer said may be over by now: nobody acts on it. What was begun in it waits unseen.
        <View style={[styles.record, load.failed && styles.unseen]}>
          {details.progress && <StatusLine {...details.progress} />}
          <DetailCard rows={details.rows(details.record, forOwner)} />
          {details.action({ request, record: details.record, hasComment, draft, setDraft, onDone })}
          {details.entries && <EntryList {...details.entries} isOwner={forOwner} />}
          {details.comments && <Activities comments={details.comments} linkText="View attachment" />}
          {details.commentOn && (
            <RequestComment
              record={details.commentOn}
              onSent={() => {
                // Only the sheet is loaded again after a comment; the list is not told, unlike in
                // onDone.
                setHasComment(true)
                reload()
              }}
            />
          )}
        </View>
      )}
    </DetailSheet>
  )
}

/** One request in full. What is chosen, typed and picked here belongs to it alone. */
export const RequestDetails = (props: RequestDetailsProps) => (
  <LayerBoundary key={keyOf(props.request)} onClose={props.onClose}>
    <Details {...props} />
  </LayerBoundary>
)

const styles = StyleSheet.create({ record: { gap: 16 }, unseen: { display: 'none' } })
