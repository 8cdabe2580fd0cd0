import { Suspense, type ReactNode } from 'react'
import { Boundary, BrokenLayer } from '../Boundary'
import { LoaderMask } from '../LoaderMask'
import { CloseOwner, Layer } from './Layer'

interface LayerBoundaryProps {
  onClose: () => void
  children: ReactNode
}

/**
 * Around a sheet that works out what it shows, or whose code comes `later`: that happens in its screen,
 * which shall neither wait for it nor break with it.
 */
export const LayerBoundary = ({ onClose, children }: LayerBoundaryProps) => (
  <Boundary
    otherwise={(fault) => (
      <Layer onBack={onClose}>
        <BrokenLayer {...fault} onClose={onClose} />
      </Layer>
    )}
  >
    <Suspense
      fallback={
        <Layer onBack={onClose}>
          <LoaderMask />
        </Layer>
      }
    >
      <CloseOwner value={onClose}>{children}</CloseOwner>
    </Suspense>
  </Boundary>
)
