import { createContext, useContext, type ComponentType } from 'react'
import type { RouteName } from '@/core/routes'

/** The screens of a feature by the names under which they open. The same name always means the same screen. */
export type Screens = { [Name in RouteName]?: ComponentType }

/** A screen for every name, except those that stand for a navigator. */
export type EveryScreen = Required<Omit<Screens, 'Auth' | 'MainTabRoute' | 'Community' | 'More'>>

export const ScreensContext = createContext<EveryScreen | null>(null)
export const useScreens = () => useContext(ScreensContext)!
