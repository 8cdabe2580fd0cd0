/*
 * Draws the Auth stack, with the start screen standing in while code loads.
 */
import { ScreenStack } from './ScreenStack'
import { startLayout } from './StartScreen'

export const AuthNavigation = () => <ScreenStack of="Auth" layout={startLayout} />
