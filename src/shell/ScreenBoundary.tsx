import { Component, type ReactNode } from 'react'
import { reloadAppAsync } from 'expo'
import { StyleSheet, View } from 'react-native'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { CustomText } from '@/ui/CustomText'

/** A screen that breaks, or whose code never arrived, takes no other screen with it. */
export class ScreenBoundary extends Component<{ children: ReactNode; otherwise?: ReactNode }> {
  /**
   * Nothing sets this back, so a failed boundary stays failed until it is mounted anew.
   */
  override state = { hasFailed: false }

  /**
   * React calls this for errors from rendering, a rejected lazy import among them, but not for
   * those thrown in event handlers.
   */
  static getDerivedStateFromError() {
    return { hasFailed: true }
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children
    // Compared with undefined, so that a caller can pass null to show nothing at all.
    if (this.props.otherwise !== undefined) return this.props.otherwise
    return (
      <View style={styles.screen}>
        <CustomText look="headH5">Something went wrong</CustomText>
        <CustomText look="body" style={styles.text}>
          Please check your internet connection and try again.
        </CustomText>
        <KeldButton title="Retry" active onPress={() => void reloadAppAsync()} parentStyle={styles.button} />
      </View>
    )
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 32 },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch' },
})
