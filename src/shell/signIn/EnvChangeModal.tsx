/*
 * Shows the available server addresses in a dialog and puts the pressed one into the store. The
 * tick is drawn from the store and not from local state, so it marks the server in use whenever
 * the dialog opens. Visibility belongs to the parent, which is told to close after each choice.
 */
import { StyleSheet, View } from 'react-native'
import { ALL_AVAILABLE_URLS_LIST } from '@/core/config'
import { useAppDispatch, useAppState } from '@/core/store'
import { theme } from '@/core/theme'
import { setter } from '@/server/call'
import { CustomText } from '@/ui/CustomText'
import { DialogLayer } from '@/ui/dialogs/DialogLayer'
import { Touch } from '@/ui/Touch'

/**
 * Builds the action that carries the address under this type; the string has to match the one that
 * the store listens for.
 */
const DOMAIN_UPDATE = setter<string>('ENV_CHANGE_SUCCESS')

interface EnvChangeModalProps {
  isVisible: boolean
  /** Called after a choice. */
  closeModal: () => void
}

/** Lets a test build choose its server. There is no way round a choice. */
export function EnvChangeModal({ isVisible, closeModal }: EnvChangeModalProps) {
  const dispatch = useAppDispatch()
  const chosen = useAppState(({ domainStatus }) => domainStatus.domain_url)
  // Pressing the address already in use counts as a choice too: it is dispatched again and the
  // dialog closes.
  const choose = (url: string) => {
    dispatch(DOMAIN_UPDATE(url))
    closeModal()
  }
  return (
    <DialogLayer isVisible={isVisible} from="top" label="Enviorment Selection" style={styles.card}>
      <CustomText look="headH5" role="heading">
        Enviorment Selection
      </CustomText>
      <CustomText look="body">Select Domain from below to proceed</CustomText>
      <View style={styles.list}>
        {ALL_AVAILABLE_URLS_LIST.map((url) => {
          // The texts are compared exactly, so an address that differs by a final slash would
          // leave no row marked.
          const isChosen = url === chosen
          return (
            <Touch
              key={url}
              testID="enviorment-urls"
              aria-selected={isChosen}
              onPress={() => choose(url)}
              style={styles.row}
            >
              <CustomText look="title" style={[styles.url, isChosen && styles.chosen]}>
                {isChosen && '✅  '}
                {url}
              </CustomText>
            </Touch>
          )
        })}
      </View>
    </DialogLayer>
  )
}

/**
 * In a row url comes first and chosen second, so green replaces yellow and the centring stays.
 */
const styles = StyleSheet.create({
  card: { width: 300 },
  list: { alignSelf: 'stretch', borderTopWidth: 1, borderColor: theme.colors.lightGray9 },
  row: { paddingVertical: 14, borderBottomWidth: 1, borderColor: theme.colors.lightGray9 },
  url: { textAlign: 'center', color: theme.colors.yellow },
  chosen: { color: theme.colors.green },
})
