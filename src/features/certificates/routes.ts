/*
 * Maps screen names to forms whose modules are given as import functions. Four modules serve seven
 * names: three forms answer to two names each, and TawtheeqNoc to one.
 */
import type { Screens } from '@/shell/screens'
import { later } from '@/ui/later'

const NocForSaleReq = later(() => import('./NocForSaleReq'))
const NocUtility = later(() => import('./NocUtility'))
const TawtheeqContract = later(() => import('./TawtheeqContract'))
const TawtheeqNoc = later(() => import('./TawtheeqNoc'))

/** The forms for NOC and Tawtheeq. */
export const screens = {
  NocForSaleReq,
  NocForUnitSale: NocForSaleReq,
  NocUtility,
  NocForUtilities: NocUtility,
  TawtheeqContract,
  TawtheeqReq: TawtheeqContract,
  TawtheeqNoc,
} satisfies Screens
