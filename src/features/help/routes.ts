/*
 * Wraps the import of each help screen in a function, so its module is not loaded together with
 * this table.
 */
import type { Screens } from '@/shell/screens'
import { later } from '@/ui/later'

export const screens = {
  AppFeedback: later(() => import('./AppFeedback')),
  TutorialVideos: later(() => import('./TutorialVideos')),
  TutorialVideosPlayer: later(() => import('./TutorialVideosPlayer')),
} satisfies Screens
