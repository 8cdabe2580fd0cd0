import { ScreenStack } from './ScreenStack'

export const AuthNavigation = () => <ScreenStack of="Auth" />
