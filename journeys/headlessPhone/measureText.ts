import { readdirSync, readFileSync } from 'node:fs'
import path from 'node:path'
import CanvasKitInit, { type ParagraphBuilder } from 'canvaskit-wasm'
import { isField, type Props, type View } from './view'

const fonts = path.join(__dirname, '../../app/assets/fonts')

/** Replaces the phone's system font, which the app hardly uses. */
const SYSTEM_FONT = 'HankenGrotesk-Regular.ttf'

/** File names in Android's bundles have no capitals and no special characters. */
const plain = (name: string) => name.toLowerCase().replace(/[^a-z0-9]/g, '')

const inherited = [
  ...['fontFamily', 'fontSize', 'lineHeight', 'letterSpacing', 'textTransform'],
  ...['allowFontScaling', 'maxFontSizeMultiplier'],
]

function inherit(style: Props, props: Props): Props {
  const own = inherited.filter((name) => props[name] != null)
  return { ...style, ...Object.fromEntries(own.map((name) => [name, props[name]])) }
}

const transform = (text: string, how: unknown) =>
  how === 'uppercase' ? text.toUpperCase() : how === 'lowercase' ? text.toLowerCase() : text

/** Measures texts in the app's fonts, enlarged by the phone's font scale. */
export async function createTextMeasure(fontScale: number) {
  const kit = await CanvasKitInit()
  const provider = kit.TypefaceFontProvider.Make()
  const loaded = new Set<string>()

  /** `address` is the font's URL in the bundle. */
  function loadFont(name: string, address: string) {
    const file = readdirSync(fonts).find((file) => plain(address).endsWith(plain(file)))
    if (!file) throw new Error(`The app has no font ${address}`)
    provider.registerFont(readFileSync(path.join(fonts, file)), name)
    loaded.add(name)
  }
  loadFont('system', SYSTEM_FONT)

  const enlargedBy = ({ allowFontScaling, maxFontSizeMultiplier }: Props) =>
    allowFontScaling === false ? 1 : Math.min(fontScale, Number(maxFontSizeMultiplier) || fontScale)

  function textStyle(style: Props) {
    const { fontFamily, fontSize = 14, lineHeight, letterSpacing = 0 } = style
    return new kit.TextStyle({
      fontFamilies: [loaded.has(String(fontFamily)) ? String(fontFamily) : 'system'],
      fontSize: Number(fontSize) * enlargedBy(style),
      letterSpacing: Number(letterSpacing) * enlargedBy(style),
      ...(lineHeight != null && {
        heightMultiplier: Number(lineHeight) / Number(fontSize),
        halfLeading: true,
      }),
    })
  }

  function addText(builder: ParagraphBuilder, view: View, style: Props) {
    if (isField(view)) builder.addText(String(view.props.text || view.props.placeholder || ' '))
    for (const child of view.children) {
      if (child.name.endsWith('RawText')) {
        builder.pushStyle(textStyle(style))
        builder.addText(transform(String(child.props.text ?? ''), style.textTransform))
        builder.pop()
      } else {
        addText(builder, child, inherit(style, child.props))
      }
    }
  }

  /** The size of a text at this width, and whether it is truncated or breaks a word. */
  function measure(view: View, width: number) {
    const style = inherit({}, view.props)
    const maxLines = Number(view.props.numberOfLines)
    const paragraphStyle = new kit.ParagraphStyle({
      textStyle: textStyle(style),
      ...(maxLines > 0 && !isField(view) && { maxLines, ellipsis: '…' }),
    })
    const builder = kit.ParagraphBuilder.MakeFromFontProvider(paragraphStyle, provider)
    addText(builder, view, style)
    const paragraph = builder.build()
    // Yoga passes NaN if there is no limit.
    const most = Number.isNaN(width) ? Infinity : width
    paragraph.layout(1e5)
    const longestWord = paragraph.getMinIntrinsicWidth()
    paragraph.layout(Math.min(most, 1e5))
    const size = {
      // Rounded up: in a slightly smaller width the last word would wrap.
      width: Math.min(most, Math.ceil(paragraph.getLongestLine() + 0.5)),
      height: paragraph.getHeight(),
      isShortened: paragraph.didExceedMaxLines(),
      breaksWord: maxLines !== 1 && longestWord > most,
    }
    paragraph.delete()
    builder.delete()
    return size
  }

  return { loadFont, measure }
}

export type TextMeasure = Awaited<ReturnType<typeof createTextMeasure>>
