/*
 * Presses each control in a table of cases and checks which analytics event it reports and whether
 * its handler runs. The mocked `logEvent` and the `work` handler push into one shared array, so a
 * single comparison covers the event's fields, the handler's run and the order of the two.
 */
import type { ReactElement } from 'react'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { logEvent } from '@/platform/analytics'
import { BlueButton } from './buttons/BlueButton'
import { KeldButton } from './buttons/KeldButton'
import { LinkButton } from './buttons/LinkButton'
import { TmButtonBright } from './buttons/TmButtonBright'
import { CommunityUtilityButton } from './cards/CommunityUtilityButton'
import { SwitchTab } from './cards/SwitchTab'
import { CheckBox } from './forms/CheckBox'
import { Numaric } from './forms/Numaric'
import { RentalRadio, ServiceRadio } from './forms/RadioRow'

jest.mock('@/platform/analytics')

const happened: string[] = []
const work = () => void happened.push('work')
beforeEach(() => {
  // Emptied in place, because `work` and the mock both write to this same array.
  happened.length = 0
  // Joins name, action, label and id with bars; a missing field leaves an empty place. The default
  // `{}` lets an event without parameters be recorded too.
  jest
    .mocked(logEvent)
    .mockImplementation((name, { action, label, id } = {}) =>
      happened.push([name, action, label, id].join('|')),
    )
})

const link = { children: 'Forgot?', onPress: work }
/**
 * Both directions share one handler, so "work" alone does not tell plus from minus.
 */
const count = { people: 'Adults', number: 2, onIncrement: work, onDecrement: work }
const tabs = [{ id: 1, val: 'Open' }]

interface Case {
  press: string
  on: ReactElement
  /**
   * The joined event, compared character for character. Left out, no event may be recorded.
   */
  tells?: string
  /**
   * False when the handler must not run; left out, it must run exactly once.
   */
  works?: boolean
}
const cases: Case[] = [
  { press: 'Pay', on: <KeldButton title="Pay" onPress={work} />, tells: 'button_press|Pay|Pay|0' },
  {
    press: 'Pay',
    on: <KeldButton title="Pay" onPress={work} disabled />,
    tells: 'button_press|Pay|Pay|0',
    works: false,
  },
  {
    press: 'Login',
    on: <TmButtonBright title="Login" onPress={work} event={{ name: 'in' }} />,
    tells: 'button_press|in|Login|0',
  },
  { press: 'Forgot?', on: <LinkButton {...link} />, tells: 'button_press|link-button|link button press|0' },
  { press: 'Forgot?', on: <LinkButton {...link} disabled />, works: false },
  {
    press: 'GOING',
    on: <BlueButton title="GOING" onPress={work} />,
    tells: 'event_interest_button_press|GOING|GOING|0',
  },
  {
    press: 'Bills',
    on: <CommunityUtilityButton icons={null} title="Bills" onPress={work} />,
    tells: 'grid_button_press|Bills|Billsgrid_button_press|0',
  },
  {
    press: 'Open',
    on: <SwitchTab value={tabs} selected={1} onChange={work} />,
    tells: 'service_tab_change|Open|Open|0',
  },
  {
    press: 'Terms',
    on: <CheckBox label="Terms" onChange={work} />,
    tells: 'check_box_press|Terms check box clicked|Terms check box clicked|0',
  },
  { press: 'Terms', on: <CheckBox label="Terms" onChange={work} disabled />, works: false },
  {
    press: 'Owner',
    on: <ServiceRadio title="Owner" value change={work} />,
    tells: 'radio_button_press|Owner radio button cliked|Owner radio button cliked|0',
  },
  { press: 'Owner', on: <RentalRadio name="Owner" onPress={work} /> },
  {
    press: 'Adults Minus',
    on: <Numaric {...count} />,
    tells: 'button_press|Adults pople count decrement button clicked| people count decremented|0',
  },
  { press: 'Adults Plus', on: <Numaric {...count} /> },
]

test.each(cases)('a press on $press is told as the reports know it, before it works (%#)', async (row) => {
  const { press, on, tells, works = true } = row
  await render(on)
  // The accessibility label is tried first. The visible text is the fallback, and the test fails
  // here if neither is found.
  await fireEvent.press(screen.queryByLabelText(press) ?? screen.getByText(press))
  // The disabled "Pay" expects its event alone, the disabled "Forgot?" an empty list, and the
  // `RentalRadio` row only "work".
  expect(happened).toEqual([...(tells ? [tells] : []), ...(works ? ['work'] : [])])
})
