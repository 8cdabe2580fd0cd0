import type { Routes } from '../route.ts'
import type { Town } from '../town.ts'

export function movein(_town: Town): Routes {
  return {}
}
