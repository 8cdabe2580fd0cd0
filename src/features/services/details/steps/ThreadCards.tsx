/*
 * Lays out the exchanges about a request's documents as cards, each with a writer, a time and its
 * entries with their files. The first exchange is what came with the request, so its head is taken
 * from the request's record; a later one takes its head from its own first entry. `linesOf` picks
 * the words of an entry by the same distinction, and strips markup from the comments of later
 * ones.
 */
import { StyleSheet, View } from 'react-native'
import { Image } from 'expo-image'
import Download from 'lucide-react-native/icons/download'
import { dateAndTime } from '@/core/dates'
import { settings } from '@/core/settings'
import { plainLines } from '@/core/stripHtmlTags'
import { getAppFont, theme } from '@/core/theme'
import { noPicture, paper } from '@/flows/details/values'
import { Card } from '@/ui/cards/Card'
import { CustomText } from '@/ui/CustomText'
import type { Texts } from '../texts'
import type { Entry, Thread } from './thread'

/**
 * The administrator's account name is swapped for a readable one. Other names pass unchanged, and
 * a missing one ends up as '--' in the card.
 */
const writerOf = (name?: string) => (name === settings.adminUserName ? 'Morlen Admin' : name)

/** What came with the request is named once; later entries have a title and a word on it. */
const linesOf = ({ issue, comments }: Entry, isFirst: boolean) =>
  (isFirst ? [issue || comments] : [issue, plainLines(comments)]).filter(Boolean)

/** One card for each exchange about a request's documents. */
export const ThreadCards = ({ thread, record }: { thread: Thread; record: Texts }) =>
  thread.map(({ key, entries }, i) => {
    // The place in the array decides, not the key, so the request's own documents must come first
    // in the thread.
    const isFirst = i === 0
    // A later exchange without entries has no head and gives no card. The first is shown even when
    // it has none, as the record stands in.
    const head = isFirst ? record : entries[0]
    return (
      head && (
        <Card key={key} viewStyle={styles.card}>
          <View style={styles.head}>
            <Image source={noPicture} style={styles.face} />
            <View style={styles.words}>
              <CustomText look="body" style={getAppFont('Bold')}>
                {(isFirst ? head.first_name : writerOf(head.first_name)) || '--'}
              </CustomText>
              <CustomText look="body2" style={styles.faint}>
                {dateAndTime(head.created_at) || '--'}
              </CustomText>
            </View>
          </View>
          {entries.map((entry, j) => (
            <View key={j} style={styles.entry}>
              <View style={styles.words}>
                {linesOf(entry, isFirst).map((line, k) => (
                  <CustomText key={k} look="body" style={[styles.line, k > 0 && styles.faint]}>
                    {line}
                  </CustomText>
                ))}
              </View>
              {entry.document ? (
                <View style={styles.file}>
                  {!isFirst && <Download size={16} color={theme.colors.linkColor} />}
                  {paper(entry.document, 'View Document')}
                </View>
              ) : null}
            </View>
          ))}
        </Card>
      )
    )
  })

/**
 * `words` takes the free width in the head and in each entry, so long text wraps beside the face
 * or the file. The card's 4 below and an entry's 10 add up to the 14 around the head.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, paddingBottom: 4 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 14 },
  face: { width: 40, height: 40, borderRadius: 20 },
  words: { flex: 1, gap: 2 },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: theme.colors.borderColor,
  },
  file: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  line: { lineHeight: 20 },
  faint: { color: theme.colors.lightGray2 },
})
