/*
 * Draws the part of the login form below the divider: UAE PASS, registering and, where the
 * configuration allows it, changing the server. It does none of these itself; each press goes to a
 * callback of the screen that holds it. The one thing it reads is the current server address from
 * the store.
 */
import { StyleSheet, View } from 'react-native'
import Fingerprint from 'lucide-react-native/icons/fingerprint-pattern'
import { ENV_CHANGE_OPTION_ENABLE } from '@/core/config'
import { useAppState } from '@/core/store'
import { getAppFont, theme } from '@/core/theme'
import { TmButtonBright } from '@/ui/buttons/TmButtonBright'
import { CustomText } from '@/ui/CustomText'
import { Touch } from '@/ui/Touch'

interface OtherWaysProps {
  onUaePass: () => void
  onRegister: () => void
  /**
   * Can be called only if `ENV_CHANGE_OPTION_ENABLE` is on, since the button for it is not drawn
   * otherwise.
   */
  onChangeServer: () => void
}

/** What else somebody can do who has no password at hand. A test build can change its server here, too. */
export function OtherWays({ onUaePass, onRegister, onChangeServer }: OtherWaysProps) {
  // Taken from the store and not from the configuration, so the second line of the button's title
  // follows a change of server.
  const server = useAppState(({ domainStatus }) => domainStatus.domain_url)
  return (
    <>
      <View style={styles.divider}>
        <View style={styles.line} />
        <CustomText look="subTitle">Or</CustomText>
        <View style={styles.line} />
      </View>
      {ENV_CHANGE_OPTION_ENABLE && (
        <TmButtonBright
          inverted
          title={`Enviorment Change\n${server}`}
          event={{ name: 'Enviorment Change', desc: 'Enviorment Change Button Pressed' }}
          onPress={onChangeServer}
        />
      )}
      <Touch onPress={onUaePass} style={styles.uaePass}>
        <Fingerprint size={22} color={theme.colors.white} />
        <CustomText style={styles.uaePassTitle}>Sign in with UAE PASS</CustomText>
      </Touch>
      <TmButtonBright
        inverted
        title="Register"
        event={{ desc: 'Register Button Pressed' }}
        onPress={onRegister}
      />
    </>
  )
}

/**
 * The two lines share the width that "Or" leaves over, which keeps the word in the middle.
 */
const styles = StyleSheet.create({
  divider: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { flex: 1, height: 1, backgroundColor: theme.colors.borderColor },
  uaePass: {
    minHeight: 54,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    borderRadius: 12,
    backgroundColor: theme.colors.secondary,
  },
  uaePassTitle: { fontSize: 16, color: theme.colors.white, ...getAppFont('SemiBold') },
})
