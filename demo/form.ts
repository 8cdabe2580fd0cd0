import type { Call, Routes } from './route.ts'
import type { Case, Fields } from './town.ts'

/** One kind of request that the call for residents' forms takes. */
export interface Form {
  service: string
  /** The fields that may not be empty. */
  needs: string[]
  /** What else speaks against it. */
  refuses?: (call: Call) => string | false
  /** An answer in place of a request: none is filed then. */
  diverts?: (call: Call) => Fields | false
  /** Its files come as bare base64 text. */
  hasBareFiles?: boolean
  /** What its details call the fields that were sent, where that is another name. */
  record?: (sent: Fields, call: Call) => Fields
  /** What follows once it is filed. What it gives is added to the answer: a payment, for one. */
  filed?: (one: Case, call: Call) => Fields | undefined
  /** The calls that the form makes while it is filled in. */
  routes?: Routes
}
