/*
 * Shows the kit page by itself, with the providers and layer host around it.
 */
import { Providers } from '@/shell/Providers'
import { KitPage } from '@/ui/kit/KitPage'
import { LayerHost } from '@/ui/layers/LayerHost'

export const KitApp = () => (
  <Providers>
    <LayerHost>
      <KitPage />
    </LayerHost>
  </Providers>
)
