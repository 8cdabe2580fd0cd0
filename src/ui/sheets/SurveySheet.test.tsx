/*
 * Checks that SurveySheet keeps a chosen face, and leaves its guide dismissed, while the questions
 * go away and return.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { renderInApp } from '@/testing/inApp'
import { SurveySheet } from './SurveySheet'

test('the mark that explains the survey does not come back when the questions are asked for again', async () => {
  const sheet = (questions?: { id: number; text: string }[]) => (
    <SurveySheet open questions={questions} onClose={jest.fn()} onSubmit={jest.fn()} />
  )
  const questions = [{ id: 1, text: 'How was it?' }]
  const { rerender } = await renderInApp(sheet(questions))
  await fireEvent.press(await screen.findByText('GOT IT'))
  await fireEvent.press(screen.getByLabelText('Happy'))
  // Updates the mounted sheet instead of mounting a new one, so the answer and the dismissed guide
  // have to outlast the spell without questions.
  await rerender(sheet())
  await rerender(sheet(questions))
  expect(screen.getByLabelText('Happy')).toBeChecked()
  expect(screen.queryByText('GOT IT')).toBeNull()
})
