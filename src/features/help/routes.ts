import { lazy } from 'react'
import type { Screens } from '@/shell/screens'

export const screens: Screens = {
  AppFeedback: lazy(() => import('./AppFeedback')),
  TutorialVideos: lazy(() => import('./TutorialVideos')),
  TutorialVideosPlayer: lazy(() => import('./TutorialVideosPlayer')),
}
