import RenderHtml, {
  Element,
  HTMLContentModel,
  HTMLElementModel,
  type DomVisitorCallbacks,
} from '@native-html/render'
import { useSafeAreaFrame } from 'react-native-safe-area-context'
import { stripHtmlTags } from '@/core/stripHtmlTags'
import { getAppFont, theme } from '@/core/theme'
import type { Pen } from './markup/pen'
import { pieceTags, type Piece } from './markup/Piece'
import { renderers } from './markup/renderers'
import { rewrite, type Setting } from './markup/rewrite'
import { isHidden } from './markup/source'
import { openLink } from './openLink'

const rewriting = (setting: Setting): DomVisitorCallbacks => ({
  onDocument(document) {
    document.children = [rewrite(new Element('div', {}, document.children), setting)]
  },
})

const justified = { align: 'justify' } as const
const looks = {
  /** A post or a letter. */
  page: rewriting({ gap: 6 }),
  description: rewriting({ gap: 6, pens: new Map([['p', justified]]) }),
  /** One value among others, without the margins of a page. */
  value: rewriting({ gap: 0 }),
  smallPrint: rewriting({
    gap: 8,
    pens: new Map<string, Partial<Pen>>([
      ['p', { ...justified, size: theme.typography.body2.s }],
      ['ol', justified],
    ]),
  }),
}

/** In place of the renderer's own idea of how these tags look. */
const models = Object.fromEntries(
  pieceTags.map((tagName) => [
    tagName,
    HTMLElementModel.fromCustomModel({
      tagName,
      contentModel: tagName === 'span' || tagName === 'a' ? HTMLContentModel.mixed : HTMLContentModel.block,
      getMixedUAStyles: (_, element) => (element as Piece).look,
    }),
  ]),
)
const box = { overflow: 'hidden' } as const
const fonts = [getAppFont('Regular').fontFamily, getAppFont('Bold').fontFamily]
const list = {
  enableDynamicMarkerBoxWidth: true,
  enableExperimentalRtl: true,
  markerBoxStyle: { marginHorizontal: 4 },
}

/** Three times those of a long newsletter. Each may become a view, and a phone stalls over many more. */
const mostTags = 6000

const wordsAlone = (html: string) => stripHtmlTags(html)!.replaceAll('&', '&amp;').replaceAll('<', '&lt;')

/** An address as a browser would follow it, without the line breaks and bare blanks that e-mails leave in it. */
function tidied(address = '') {
  try {
    return new URL(address).href
  } catch {
    return address
  }
}

interface HtmlTextProps {
  html: string
  look?: keyof typeof looks
  /** Takes the address of a pressed link, which otherwise opens outside the app. */
  onLink?: (address: string) => unknown
}

/** Markup that anybody may have written, drawn as the app's own texts: nothing of it runs or leaves its box. */
export function HtmlText({ html, look = 'page', onLink = openLink }: HtmlTextProps) {
  const { width } = useSafeAreaFrame()
  const isTooMuch = html.split('<', mostTags + 1).length > mostTags
  return (
    <RenderHtml
      source={{ html: isTooMuch ? wordsAlone(html) : html }}
      contentWidth={width}
      ignoreDomNode={isHidden}
      domVisitors={looks[look]}
      customHTMLElementModels={models}
      renderers={renderers}
      baseStyle={box}
      systemFonts={fonts}
      enableExperimentalBRCollapsing
      renderersProps={{
        a: { onPress: (_event, _href, { address }) => void onLink(tidied(address)) },
        ul: list,
        ol: list,
      }}
    />
  )
}
