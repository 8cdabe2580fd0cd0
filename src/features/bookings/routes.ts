import type { Screens } from '@/shell/screens'

export const screens: Screens = {}
