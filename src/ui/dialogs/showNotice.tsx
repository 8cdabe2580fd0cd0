import { openLayer } from '../layers/layers'
import { AlertPopModel } from './AlertPopModel'

/** Up to four lines under the heading "Message". Resolves once they were read. */
export const showNotice = (icon: 'info' | 'warning', ...lines: string[]) =>
  openLayer<void>(
    (close) => (
      <AlertPopModel
        isVisible
        closeModal={() => close()}
        message={icon}
        information={lines[0]}
        information2={lines[1]}
        information3={lines[2]}
        information4={lines[3]}
      />
    ),
    undefined,
  )
