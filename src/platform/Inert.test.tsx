/*
 * Draws one Inert covered, uncovered and covered again, counting the keyboard's dismissals: only
 * the change from uncovered to covered adds one.
 */
import { Keyboard } from 'react-native'
import { render } from '@testing-library/react-native'
import { Inert } from './Inert'

test('what gets covered gives up the keyboard; what opens unseen leaves it to whoever types', async () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss')
  const { rerender } = await render(<Inert on />)
  await rerender(<Inert on={false} />)
  expect(dismiss).not.toHaveBeenCalled()
  await rerender(<Inert on />)
  expect(dismiss).toHaveBeenCalledTimes(1)
})
