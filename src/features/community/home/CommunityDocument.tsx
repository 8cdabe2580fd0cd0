/*
 * Lists the community's documents of one fixed category as cards in two columns. The request
 * carries the community's id together with the ids and role of the user in the store, and its
 * answer is read through the `Documents` shape before a row becomes a card. Of the shared
 * community info only the reload is used, which the list gets as its pull handler.
 */
import { StyleSheet, View } from 'react-native'
import FileText from 'lucide-react-native/icons/file-text'
import { readableAt } from '@/core/addresses'
import { formatBytes } from '@/core/amounts'
import { amount, record, rows, text } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { theme } from '@/core/theme'
import { documents_action } from '@/server/actions/community'
import { DocumentCard } from '@/ui/cards/DocumentCard'
import { useLoad } from '@/ui/hooks/useLoad'
import { CardList } from '../CardList'
import type { TabProps } from './TabProps'

const Documents = rows(record({ document_title: text, file_path: text, size: amount }))

/** The category of handbooks, rules and forms. */
const ofCommunity = 3

export function CommunityDocument({ communityId, info }: TabProps) {
  const { id_user, id_user_type, id_role } = useAppState(({ user }) => user.data)
  const load = useLoad(
    documents_action,
    { id_community: communityId, id_user, id_user_type, id_role, id_category: ofCommunity },
    Documents,
  )
  return (
    <CardList
      load={load}
      rows={load.data}
      numColumns={2}
      card={({ document_title, file_path, size }) => (
        <View style={styles.cell}>
          <DocumentCard
            title={document_title}
            size={formatBytes(size)}
            url={readableAt(file_path)}
            icon={<FileText size={30} color="#EB8076" />}
            color={theme.colors.lightRed}
            IconStyle={styles.icon}
            viewStyle={styles.tile}
          />
        </View>
      )}
      none="No Documents"
      refusesNone
      onPull={info.reload}
      contentContainerStyle={styles.page}
    />
  )
}

/**
 * The page's 8 and a cell's 8 put the cards 16 from the screen's edge, and two neighbouring cells
 * leave 8 + 8 = 16 between their cards. The tile's zero margins keep that spacing even.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: 8 },
  cell: { width: '50%', paddingHorizontal: 8 },
  tile: { width: '100%', marginLeft: 0, marginBottom: 0, paddingTop: 16 },
  icon: { width: 60, height: 70, borderRadius: 8 },
})
