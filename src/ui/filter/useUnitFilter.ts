import { useState } from 'react'
import type { FilterSection } from './UnitFilter'

/** Opens and closes the filter: `openFilter` is for the buttons above a screen, `filter` for its `UnitFilter`. */
export function useUnitFilter() {
  const [section, setSection] = useState<FilterSection>()
  const close = () => setSection(undefined)
  return {
    openFilter: setSection,
    filter: {
      isVisible: section !== undefined,
      accordianOpen: section,
      closeModal: close,
      onTapApply: close,
    },
  }
}
