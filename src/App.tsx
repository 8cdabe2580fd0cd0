import { screens as help } from '@/features/help/routes'
import { screens as home } from '@/features/home/routes'
import { screens as requests } from '@/features/requests/routes'
import { screens as services } from '@/features/services/routes'
import { screens as payments } from '@/payments/routes'
import { Providers } from '@/shell/Providers'
import { Shell } from '@/shell/Shell'

const screens = { ...payments, ...help, ...home, ...requests, ...services }

export function App() {
  return (
    <Providers>
      <Shell screens={screens} />
    </Providers>
  )
}
