import { useState } from 'react'
import { useParams } from './useParams'

/** A number that changes whenever the screen is opened again while it is open: the key of what then begins anew. */
export function useVisit() {
  const params = useParams()
  const [visit, setVisit] = useState({ params, number: 0 })
  if (visit.params !== params) setVisit({ params, number: visit.number + 1 })
  return visit.number
}
