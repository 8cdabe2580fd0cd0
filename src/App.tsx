import { Providers } from '@/shell/Providers'
import { Shell } from '@/shell/Shell'

/** In a browser the table names every file of every screen, so it is heavy by itself. The sign-in does without it. */
const loadFeatures = async () => (await import('./featureScreens')).featureScreens

export function App() {
  return (
    <Providers>
      <Shell loadFeatures={loadFeatures} />
    </Providers>
  )
}
