import type { Routes } from '../route.ts'
import type { Town } from '../town.ts'

export function community(_town: Town): Routes {
  return {}
}
