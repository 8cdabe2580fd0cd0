import { useEffect, useState } from 'react'

const secondsTo = (moment: number) => Math.max(0, Math.ceil((moment - Date.now()) / 1000))

/** Counts down to a moment in time, so that it is right again after the phone has slept. */
export function useSecondsLeft(moment: number) {
  const [left, setLeft] = useState(() => secondsTo(moment))
  useEffect(() => {
    const look = () => setLeft(secondsTo(moment))
    look()
    const timer = setInterval(look, 250)
    return () => clearInterval(timer)
  }, [moment])
  return left
}
