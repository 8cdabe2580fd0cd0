import type { ComponentProps } from 'react'
import RenderHtml, { defaultSystemFonts, HTMLContentModel, HTMLElementModel } from '@native-html/render'
import { useSafeAreaFrame } from 'react-native-safe-area-context'
import { fontWeights, getAppFont, theme } from '@/core/theme'
import { textLook } from './CustomText'
import { openLink } from './openLink'

const fonts = [...defaultSystemFonts, ...fontWeights.map((weight) => getAppFont(weight).fontFamily)]
const body = { ...textLook('body'), lineHeight: 21 }
const looks = {
  h5: { ...textLook('headH5'), ...getAppFont('Bold'), marginTop: 12, marginBottom: 4 },
  p: { ...textLook('body2'), lineHeight: 18, textAlign: 'justify', marginVertical: 8 },
  ol: { ...body, lineHeight: 20, textAlign: 'justify' },
  strong: getAppFont('Bold'),
  b: getAppFont('Bold'),
  a: { color: theme.colors.linkColor },
} as const
const looksInRow = { ...looks, p: { ...body, marginVertical: 0 }, ul: { marginVertical: 0, paddingLeft: 18 } }
// A letter is laid out for a desk, and has to fit a phone.
const fitting = { maxWidth: '100%' } as const
const looksOfLetter = {
  ...looks,
  table: fitting,
  div: fitting,
  p: { ...body, ...fitting, marginVertical: 8 },
}
const deskStyles: ComponentProps<typeof RenderHtml>['ignoredStyles'] = ['minWidth', 'fontFamily']
/** The renderer would drop these with all their words. A button is no more than the label of the link around it. */
const wordy = {
  font: HTMLElementModel.fromCustomModel({ tagName: 'font', contentModel: HTMLContentModel.mixed }),
  center: HTMLElementModel.fromCustomModel({ tagName: 'center', contentModel: HTMLContentModel.block }),
  button: HTMLElementModel.fromCustomModel({ tagName: 'button', contentModel: HTMLContentModel.textual }),
}
const list = { markerBoxStyle: { paddingRight: 6 } }
/** Nothing that runs, loads or takes an answer. */
const ignored = ['script', 'style', 'iframe', 'object', 'embed', 'form', 'input', 'video', 'audio']

interface HtmlTextProps {
  html: string
  width?: number
  /** One value among others, without the margins of a page. */
  inRow?: boolean
  /** To be read at ease, not small print. */
  asLetter?: boolean
  /** Takes the address of a pressed link, which otherwise opens outside the app. */
  onLink?: (address: string) => unknown
}

/** Markup that the server wrote, drawn as the app's own texts: nothing of it ever runs. */
export function HtmlText({ html, width, inRow, asLetter, onLink = openLink }: HtmlTextProps) {
  const screen = useSafeAreaFrame()
  return (
    <RenderHtml
      source={{ html }}
      contentWidth={width ?? screen.width - 40}
      baseStyle={body}
      tagsStyles={inRow ? looksInRow : asLetter ? looksOfLetter : looks}
      systemFonts={fonts}
      ignoredDomTags={ignored}
      ignoredStyles={asLetter ? deskStyles : undefined}
      customHTMLElementModels={wordy}
      renderersProps={{ a: { onPress: (_, address) => void onLink(address) }, ul: list, ol: list }}
    />
  )
}
