import type { Routes } from '../route.ts'
import type { Town } from '../town.ts'

export function rental(_town: Town): Routes {
  return {}
}
