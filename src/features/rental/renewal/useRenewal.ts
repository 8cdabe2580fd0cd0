import { useState } from 'react'
import type { UnitRecord } from '@/core/records'
import { useAppState } from '@/core/store'
import { renewShortTimePeriodAction } from '@/server/actions/rental'
import { granted } from '@/server/words'
import { showFirstFault } from '@/ui/forms/FieldScroll'
import { useLoad } from '@/ui/hooks/useLoad'
import { showFailure } from '@/ui/hooks/useSubmit'
import { refusalOf } from '../answers'
import { bodies, needsCharges } from './bodies'
import { Charges } from './charges'
import { asksShortPeriod, entriesFor, faultsOf, type Entries, type Faults } from './entries'
import { flagsOf, type Offer } from './offer'
import { planOf, type Choices } from './plan'
import { useRenewalRequest } from './useRenewalRequest'

const Quote = granted(Charges)

/** The tenant's answer to one offer: what is chosen and entered, what that leads to, and the way to send it. */
export function useRenewal(offer: Offer, unit: UnitRecord, reloadOffer: () => void) {
  const user = useAppState((state) => state.user.data)
  // A choice wins over the record, so it holds only as long as the renewal stands where it stood.
  const stage = JSON.stringify(flagsOf(offer))
  const [chosen, setChosen] = useState<{ stage: string; choices: Choices }>()
  const choices = chosen?.stage === stage ? chosen.choices : {}
  const [entries, setEntries] = useState(() => entriesFor(offer))
  const [touched, setTouched] = useState<Partial<Record<keyof Faults, unknown>>>({})
  const [showError, setShowError] = useState(false)

  const plan = planOf(offer, choices)
  const faults = faultsOf(offer, plan, entries)
  const request = useRenewalRequest(plan.path, unit, reloadOffer)

  const { end_date, id_property: id_unit } = offer.userDetails
  const selected_date =
    plan.path === 'terms'
      ? asksShortPeriod(offer, plan, entries) && entries.endDate
      : plan.showsCharges && 'fullTerm'
  const charges = useLoad(
    renewShortTimePeriodAction,
    selected_date ? { end_date, selected_date, id_unit, id_user: user.id_user } : null,
    Quote,
  )

  // What was missing on the path left says nothing about the next one.
  const choose = (choices: Choices) => {
    setChosen({ stage, choices })
    setShowError(false)
  }
  const fill = (news: Partial<Entries>) => setEntries((held) => ({ ...held, ...news }))
  const change = (news: Partial<Entries>) => {
    fill(news)
    setTouched((held) => ({ ...held, ...news }))
  }
  const isTouched = (name: keyof Faults) => showError || name in touched
  const isSound = Object.keys(faults).length === 0
  const touchAll = () => {
    setShowError(!isSound)
    if (!isSound) showFirstFault()
    return isSound
  }

  const submit = async () => {
    if (!touchAll() || !plan.path || charges.loading) return
    if (needsCharges(plan, entries) && charges.failed) {
      await showFailure(charges.reply ?? {}, refusalOf)
      charges.reload()
    } else await request(bodies[plan.path]({ offer, plan, entries, charges: charges.data, unit, user }))
  }

  return {
    offer,
    plan,
    charges,
    choose,
    submit,
    isSound,
    showError,
    /** What is wrong here, once it is time to say so. */
    fault: (name: keyof Faults) => (isTouched(name) ? faults[name] : undefined),
    values: entries,
    change,
    fill,
    touchAll,
    /** What the kit's inputs need to show an entry. */
    field: <Name extends keyof Entries>(name: Name) => ({
      value: entries[name],
      valid: !faults[name],
      touched: isTouched(name),
      errorText: faults[name],
      onChangeText: (value: Entries[Name]) =>
        change({ [name]: typeof value === 'string' ? value.trimStart() : value }),
    }),
  }
}

/** What every section of the answer is given. */
export interface SectionProps {
  form: ReturnType<typeof useRenewal>
}
