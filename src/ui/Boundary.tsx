import { Component, useContext, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { NavigationContext } from '@react-navigation/native'
import { theme } from '@/core/theme'
import { noConnection } from '@/server/words'
import { PushButton } from './buttons/PushButton'
import { CustomText } from './CustomText'
import { MissingCode } from './later'

export interface Fault {
  /** Its code did not come over the network. Anything else is not the connection's fault. */
  isConnection: boolean
  retry: () => void
}

interface BoundaryProps {
  /** What stands in the place of the children once they broke. */
  otherwise: (fault: Fault) => ReactNode
  children: ReactNode
}

/** What breaks in here takes nothing else with it. */
export class Boundary extends Component<BoundaryProps, { broken?: { error: unknown } }> {
  override state: { broken?: { error: unknown } } = {}

  static getDerivedStateFromError(error: unknown) {
    return { broken: { error } }
  }

  private get missing() {
    const error = this.state.broken?.error
    return error instanceof MissingCode ? error : undefined
  }

  private retry = () => {
    this.missing?.forget()
    this.setState({ broken: undefined })
  }

  override componentWillUnmount() {
    this.missing?.forget()
  }

  override render() {
    return this.state.broken
      ? this.props.otherwise({ isConnection: Boolean(this.missing?.isConnection), retry: this.retry })
      : this.props.children
  }
}

interface BrokenProps extends Fault {
  /** The way out, where there is one. */
  leave?: { title: string; onPress: () => void }
}

/** Says that something broke, and offers the ways on. */
export const Broken = ({ isConnection, retry, leave }: BrokenProps) => (
  <View role="alert" style={styles.words}>
    <CustomText look="headH5">Something went wrong</CustomText>
    {isConnection && (
      <CustomText look="body" style={styles.text}>
        {noConnection}
      </CustomText>
    )}
    <PushButton title="Retry" look="filled" onPress={retry} style={styles.button} />
    {leave && <PushButton {...leave} look="outlined" style={styles.button} />}
  </View>
)

/** In the place of a sheet or pop-up. It is drawn without their parts, which may be what broke. */
export const BrokenLayer = ({ onClose, ...fault }: Fault & { onClose: () => void }) => (
  <View style={[styles.middle, styles.dimmed]}>
    <View style={styles.box}>
      <Broken {...fault} leave={{ title: 'Close', onPress: onClose }} />
    </View>
  </View>
)

function BrokenScreen(fault: Fault) {
  const navigation = useContext(NavigationContext)
  const leave = navigation?.canGoBack() ? { title: 'Back', onPress: () => navigation.goBack() } : undefined
  return (
    <View style={styles.middle}>
      <Broken {...fault} leave={leave} />
    </View>
  )
}

export const ScreenBoundary = ({ children }: { children: ReactNode }) => (
  <Boundary otherwise={(fault) => <BrokenScreen {...fault} />}>{children}</Boundary>
)

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center', padding: 20 },
  dimmed: { backgroundColor: theme.colors.blackTransparent },
  box: { borderRadius: 20, backgroundColor: theme.colors.white },
  words: { alignItems: 'center', gap: 12, padding: 24 },
  text: { textAlign: 'center', lineHeight: 20 },
  button: { alignSelf: 'stretch' },
})
