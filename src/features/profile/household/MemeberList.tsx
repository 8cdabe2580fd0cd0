/*
 * Lists the household's members, each as a card of name, gender, email and relation. Pressing a
 * card hands its whole record to onOpen, while the other list props go on to ListSheet.
 */
import { ListSheet, type ListProps } from './ListSheet'
import type { MemberRecord } from './members'
import { RecordCard } from './RecordCard'

type MemeberListProps = ListProps<MemberRecord> & { onOpen: (member: MemberRecord) => void }

export const MemeberList = ({ onOpen, ...list }: MemeberListProps) => (
  <ListSheet
    {...list}
    title="Member List"
    add="Add Member"
    none="No Members"
    card={(member) => (
      <RecordCard
        title={member.name}
        lines={[member.gender, member.email, member.relation]}
        onPress={() => onOpen(member)}
      />
    )}
  />
)
