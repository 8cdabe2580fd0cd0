import { fireEvent, screen } from '@testing-library/react-native'
import { connectBackEnd, renderInApp } from '@/testing/inApp'
import TutorialVideos from './TutorialVideos'

const backEnd = connectBackEnd()
const visit = () => renderInApp(<TutorialVideos />)

test('a lost list can be asked for again, and one that was seen stays when nothing new comes', async () => {
  backEnd.faults.next('getTutorialVideo', { drop: true })
  const first = await visit()
  await screen.findByText('This could not be loaded.')
  await fireEvent.press(screen.getByText('Try again'))
  await screen.findByText('Paying your bills')
  await first.unmount()

  for (const fault of [{ drop: true }, { body: { status: 'success', data: [] } }]) {
    backEnd.faults.next('getTutorialVideo', fault)
    const again = await visit()
    await screen.findByText('Paying your bills')
    await again.unmount()
  }
})
