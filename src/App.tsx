import { Providers } from '@/shell/Providers'
import { Shell } from '@/shell/Shell'

const screens = {}

export function App() {
  return (
    <Providers>
      <Shell screens={screens} />
    </Providers>
  )
}
