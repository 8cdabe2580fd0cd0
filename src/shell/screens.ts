import { createContext, useContext, type ComponentType } from 'react'
import type { RouteName } from '@/core/routes'

/** The screens of a feature by the names under which they open. The same name always means the same screen. */
export type Screens = { [Name in RouteName]?: ComponentType }

export const ScreensContext = createContext<Screens>({})
export const useScreens = () => useContext(ScreensContext)
