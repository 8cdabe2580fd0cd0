/*
 * Renders a Touch, fires the tap that an iPhone's screen reader sends, and checks that the handler
 * runs once and that a disabled button carries no such handler.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Touch } from './Touch'

test("an iPhone's screen reader presses the button that it names, unless that is disabled", async () => {
  const onPress = jest.fn()
  await render(<Touch onPress={onPress} accessibilityLabel="Open" />)
  await fireEvent(screen.getByLabelText('Open'), 'accessibilityTap')
  expect(onPress).toHaveBeenCalledTimes(1)

  await screen.rerender(<Touch onPress={onPress} accessibilityLabel="Open" disabled />)
  expect(screen.getByLabelText('Open').props.onAccessibilityTap).toBeUndefined()
})
