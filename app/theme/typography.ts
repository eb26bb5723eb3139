/*
 * Defines the app's text styles. The function text turns a face, a size and a line height into a
 * style, and link and capitals each return a copy with one property added. The groups are merged
 * into one flat object at the end, so a name may occur in only one group.
 */
import type { TextStyle } from 'react-native'
import { colorTokens } from './colorTokens'

export const faces = {
  book: 'ABCSocial-Book',
  medium: 'ABCSocial-Medium',
  bold: 'ABCSocial-Bold',
  /** The monospaced companion. */
  regular: 'ABCSocialMono-Regular-Trial',
  icons: 'corvantia-icons-2017',
} as const

type Face = keyof typeof faces

/**
 * The cast widens the colour from its literal type to string, so that the style's type accepts
 * other colours, too.
 */
const text = (face: Face, fontSize: number, lineHeight: number, letterSpacing = 0) =>
  ({
    fontFamily: faces[face],
    fontSize,
    lineHeight,
    letterSpacing,
    color: colorTokens.gray900 as string,
  }) satisfies TextStyle

const link = (style: ReturnType<typeof text>) => ({
  ...style,
  textDecorationLine: 'underline' as const,
})

const capitals = (style: ReturnType<typeof text>) => ({
  ...style,
  textTransform: 'uppercase' as const,
})

/**
 * The large sizes are set tighter: display3B has size 160 and a letter spacing of -3, while the
 * other groups keep the default of 0.
 */
const displays = {
  display3B: text('bold', 160, 160, -3),
  display2B: text('bold', 88, 96, -2),
  display1: text('book', 56, 64, -2),
  display1M: text('medium', 56, 64, -2),
  display1B: text('bold', 56, 64, -2),
}

export const headlines = {
  headline1M: text('medium', 18, 24),
  headline2M: text('medium', 20, 24),
  headline2MLink: link(text('medium', 20, 24)),
  headline3M: text('medium', 24, 30),
  headline3B: text('bold', 24, 30),
  headline4: text('book', 28, 32),
  headline4M: text('medium', 28, 32),
  headline4B: text('bold', 28, 32),
  headline5: text('book', 32, 40),
  headline5Link: link(text('book', 32, 40)),
  headline5M: text('medium', 32, 40),
  headline5B: text('bold', 32, 40),
  headline6: text('regular', 40, 48),
  headline6Link: link(text('regular', 40, 48)),
  headline6M: text('medium', 40, 48),
  headline6B: text('bold', 40, 48),
}

/**
 * A higher number is a larger text: body1 has size 14, body4 20. body1Long keeps the size of body1
 * but raises the line height from 16 to 20.
 */
export const body = {
  body4: text('book', 20, 24),
  body3: text('book', 18, 24),
  body3Long: text('book', 18, 28),
  body2: text('book', 16, 24),
  body2Link: link(text('book', 16, 24)),
  body2Long: text('book', 16, 24),
  body2M: text('medium', 16, 24),
  body2MLink: link(text('medium', 16, 24)),
  body1: text('book', 14, 16),
  body1Link: link(text('book', 14, 16)),
  body1Long: text('book', 14, 20),
  body1M: text('medium', 14, 16),
  body1MLink: link(text('medium', 14, 16)),
  body1MLong: text('medium', 14, 20),
}

/**
 * Continues below body1 with sizes 12 and 10.
 */
const caption = {
  caption2: text('book', 12, 16),
  caption2M: text('medium', 12, 16),
  caption1: text('bold', 10, 16),
}

const mono = {
  mono3: capitals(text('regular', 14, 20)),
  mono2: capitals(text('regular', 12, 16)),
  mono1: capitals(text('regular', 10, 14)),
}

/**
 * The largest font scale (`maxFontSizeMultiplier`) for texts whose place can't grow, such as a calendar's
 * days.
 */
export const MAX_FONT_SCALE = 1.3

/** Every text style. M is the medium face, B the bold one; Link is underlined, Long set for reading. */
export const typography = { ...displays, ...headlines, ...body, ...caption, ...mono }
