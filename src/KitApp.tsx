import { Providers } from '@/shell/Providers'
import { KitPage } from '@/ui/KitPage'
import { LayerHost } from '@/ui/layers/LayerHost'

export const KitApp = () => (
  <Providers>
    <LayerHost>
      <KitPage />
    </LayerHost>
  </Providers>
)
