/*
 * Builds brand and payment marks as SVG components from lists of shapes, which are painted in
 * order, so later shapes cover earlier ones. `defineIcon` serves marks with a canvas of their own,
 * `fixedMark` those of a fixed 36 by 24, and `cardMark` those whose size the caller may change.
 * All of them, and the two components written out in full, pass their list to `Shapes`.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { View } from 'react-native'
import Svg, { RadialGradient, Stop } from 'react-native-svg'
import { testIDs } from 'app/components/testIDs/testIDs'
import { defineIcon, Shapes, type IconShape } from './defineIcon'

// The marks belong to their companies and keep those companies' colours.

export const AppleIcon = defineIcon({
  width: 24,
  height: 24,
  shapes: [{ drawing: 'AppleIcon', fill: 'black' }],
})
/**
 * The canvas names no colour, so a caller's `color` has no effect.
 */
export const FacebookIcon = defineIcon({
  width: 24,
  height: 24,
  shapes: [{ drawing: 'FacebookIcon', fill: '#1877F2' }],
})

/** The G in its four parts: the arm, the lower, the left and the upper arc. */
const googleParts = [
  'M22.56 12.25c0-.78-.07-1.53-.2-2.25H12v4.26h5.92a5.06 5.06 0 0 1-2.21 3.31v2.77h3.57c2.08-1.92 3.28-4.74 3.28-8.09z',
  'M12 23c2.97 0 5.46-.98 7.28-2.66l-3.57-2.77c-.98.66-2.23 1.06-3.71 1.06-2.86 0-5.29-1.93-6.16-4.53H2.18v2.84A11 11 0 0 0 12 23z',
  'M5.84 14.1a6.6 6.6 0 0 1 0-4.2V7.07H2.18a11 11 0 0 0 0 9.86l3.66-2.84z',
  'M12 5.38c1.62 0 3.06.56 4.21 1.64l3.15-3.15A10.96 10.96 0 0 0 2.18 7.07L5.84 9.9C6.71 7.31 9.14 5.38 12 5.38z',
]

/**
 * Colours pair with `googleParts` by index, so four are needed in that order. The transform is
 * repeated on each part because the parts share no group.
 */
const google = (colors: string[], transform?: string): IconShape[] =>
  googleParts.map((path, index) => ({ path, fill: colors[index], transform }))

export const GoogleIcon = defineIcon({
  width: 24,
  height: 24,
  shapes: google(['#4285F4', '#34A853', '#FBBC05', '#EB4335']),
})

type Fixed = { style?: StyleProp<ViewStyle> }

/** A mark whose only prop is its style. */
const fixedMark = (shapes: IconShape[]) =>
  function FixedMark({ style }: Fixed) {
    return (
      <View style={style}>
        <Svg width={36} height={24} viewBox="0 0 36 24" fill="none">
          <Shapes shapes={shapes} />
        </Svg>
      </View>
    )
  }

/**
 * The outline is centred on the edge, so an inset of 0.5 keeps its 1-unit stroke inside the
 * canvas: 0.5 + 35 + 0.5 = 36. The radius is half the height, which makes the ends round.
 */
const pill = { x: 0.5, y: 2.9, width: 35, height: 18.2, radius: 9.1 }

/**
 * Scaling applies before the translation, so the G shrinks from 24 to about 10 units and then
 * moves to x 6, y 7.
 */
export const GooglePayMarkIcon = fixedMark([
  { rect: pill, fill: 'white' },
  { rect: pill, fill: 'none', stroke: '#3C4043', strokeWidth: 1 },
  { drawing: 'payBesideGoogle', fill: '#3C4043' },
  ...google(['#4285F4', '#34A853', '#FABB05', '#E94235'], 'translate(6 7) scale(0.42)'),
])

/**
 * Inset by half of the 1.5-unit stroke, so the border ends exactly at the canvas edge: 0.75 + 34.5
 * + 0.75 = 36.
 */
const card = { x: 0.75, y: 0.75, width: 34.5, height: 22.5, radius: 1.25 }

export const ApplePayMarkIcon = fixedMark([
  { rect: card, fill: 'white' },
  { rect: card, fill: 'none', stroke: 'black', strokeWidth: 1.5 },
  { drawing: 'AppleIcon', fill: 'black', transform: 'translate(5.4 6.6) scale(0.4)' },
  { drawing: 'payBesideApple', fill: 'black' },
])

export const KlarnaIcon = defineIcon({
  width: 39,
  height: 17,
  testID: testIDs.assets.klarnaIcon,
  shapes: [
    { rect: { width: 39, height: 17, radius: 5 }, fill: '#FFA8CD' },
    { drawing: 'klarna', fill: '#0B051D' },
  ],
})

type CardMark = Fixed & { width?: number; height?: number; testID?: string }

/**
 * The fill and the border are separate shapes; a mark's own shapes must follow both, or the white
 * would cover them.
 */
const borderedCard: IconShape[] = [
  { rect: card, fill: 'white' },
  { rect: card, fill: 'none', stroke: '#E9EBEF', strokeWidth: 1.5 },
]
/**
 * Fills the whole canvas, with square corners and no border.
 */
const plainCard: IconShape[] = [{ rect: { width: 36, height: 24 }, fill: 'white' }]

/**
 * The size changes only the Svg, while the viewBox stays 36 by 24. Shapes therefore keep their
 * coordinates: at 72 by 48 everything is drawn twice as large.
 */
const cardMark = (shapes: IconShape[]) =>
  function CardMarkIcon({ width = 36, height = 24, testID = '', style }: CardMark) {
    return (
      <View style={style} testID={testID}>
        <Svg width={width} height={height} viewBox="0 0 36 24" fill="none">
          <Shapes shapes={shapes} />
        </Svg>
      </View>
    )
  }

export const AmericanExpressIcon = cardMark([
  ...borderedCard,
  { rect: { x: 4, y: 6, width: 23.2, height: 5.6 }, fill: 'white' },
  { rect: { x: 11.4, y: 12.4, width: 20.6, height: 5.6 }, fill: 'white' },
  { drawing: 'american', fill: '#0078A9' },
  { drawing: 'express', fill: '#0078A9' },
])

/**
 * Only the word is shifted by 6; the coloured corner is already in canvas units and is painted
 * over the word.
 */
export const VisaIcon = cardMark([
  ...borderedCard,
  { drawing: 'VisaWord', fill: '#0066B2', transform: 'translate(6 0)' },
  { path: 'M6 8.5h3.2c.5 0 .9.3 1 .8l.8 3.3C10.2 10.8 8.3 9.3 6 8.7z', fill: '#F9A533' },
])

/**
 * The circles have radius 5.8 and centres at x 14.2 and 21.8, so they cross at x 18, y 7.62 and
 * 16.38. The third path fills the lens between those points and must be recalculated if either
 * circle moves.
 */
export const MastercardIcon = cardMark([
  ...borderedCard,
  { path: 'M14.2 6.2a5.8 5.8 0 1 0 0 11.6a5.8 5.8 0 0 0 0-11.6z', fill: '#EB001B' },
  { path: 'M21.8 6.2a5.8 5.8 0 1 0 0 11.6a5.8 5.8 0 0 0 0-11.6z', fill: '#F79E1B' },
  { path: 'M18 7.62a5.8 5.8 0 0 0 0 8.76a5.8 5.8 0 0 0 0-8.76z', fill: '#FF5F00' },
])

/**
 * A circle around (18.433, 12.249) with a radius of 1.773. The gradient in `DiscoverCardIcon`
 * repeats these numbers, so both must move together.
 */
const ball = 'M18.433 10.476a1.773 1.773 0 1 0 0 3.547a1.773 1.773 0 0 0 0-3.547z'
/**
 * Offsets run from the centre of the ball, 0, to its rim, 1.
 */
const ballStops = [
  [0, '#FFEEE0'],
  [0.11, '#FEE8D7'],
  [0.28, '#FDDBBE'],
  [0.49, '#FAC496'],
  [0.74, '#F7A55F'],
  [1, '#F48120'],
] as const

/**
 * The ball's fill refers to a gradient by ID, so this list needs an Svg that defines
 * `discoverBall`.
 */
const discover: IconShape[] = [
  ...borderedCard,
  { path: 'M12 22.5C21 21.2 29.5 18.2 34.5 13.6V21.6c0 .5-.4.900-.9.900z', fill: '#F58220' },
  { path: ball, fill: 'url(#discoverBall)' },
  { drawing: 'disc', fill: '#001722' },
  { drawing: 'ver', fill: '#001722' },
  { drawing: 'registered', fill: '#231F20' },
]

/**
 * Differs from `cardMark` in defining the gradient beside the shapes. With `userSpaceOnUse`, its
 * centre and radius are in viewBox units and scale with the card.
 */
export function DiscoverCardIcon({ width = 36, height = 24, testID = '', style }: CardMark) {
  return (
    <View style={style} testID={testID}>
      <Svg width={width} height={height} viewBox="0 0 36 24" fill="none">
        <RadialGradient
          id="discoverBall"
          gradientUnits="userSpaceOnUse"
          cx={18.433}
          cy={12.2494}
          r={1.77337}
        >
          {ballStops.map(([offset, color]) => (
            <Stop key={offset} offset={offset} stopColor={color} />
          ))}
        </RadialGradient>
        <Shapes shapes={discover} />
      </Svg>
    </View>
  )
}

/**
 * The skew slants the letters to the right by moving each point left by about 0.18 of its y, some
 * 2.1 units at y 12. The translation by 3 makes up for that. Both words need the same transform to
 * stay in line.
 */
const paypal: IconShape[] = [
  ...borderedCard,
  { drawing: 'payOfPal', fill: '#003366', transform: 'translate(3 0) skewX(-10)' },
  { drawing: 'palOfPay', fill: '#336699', transform: 'translate(3 0) skewX(-10)' },
  { drawing: 'trademark', fill: '#336699' },
]

export function PaypalIcon({ width = 36, height = 24, style }: Omit<CardMark, 'testID'>) {
  return (
    <View style={style}>
      <Svg width={width} height={height} viewBox="0 0 36 24" fill="none">
        <Shapes shapes={paypal} />
      </Svg>
    </View>
  )
}

/** An upright panel whose right corners alone are rounded. */
const panel = (x: number, y: number, width: number, height: number, r: number, fill: string) => ({
  path: `M${x} ${y}h${width - r}a${r} ${r} 0 0 1 ${r} ${r}v${height - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}h${r - width}z`,
  fill,
})

/**
 * The first panel goes 7.6 right from (6, 5), rounds to (17, 8.4), runs down 7.2 and rounds back
 * to (13.6, 19). The third is painted last because it overlaps the second.
 */
export const UnionPayIcon = cardMark([
  ...plainCard,
  panel(6, 5, 11, 14, 3.4, '#007DC3'),
  panel(18, 5, 11, 14, 3.4, '#1F9F48'),
  panel(20, 7.4, 9.6, 9.2, 2.4, '#D60027'),
])

/**
 * The last panel starts at x 17.2, left of the second one's 18.7, and covers part of it.
 */
export const JSBIcon = cardMark([
  ...plainCard,
  panel(6, 5, 10, 14, 3.45, '#1F286F'),
  panel(18.7, 5, 11, 14, 3.45, '#007940'),
  panel(17.2, 7.6, 8, 8.8, 2.7, '#D4002A'),
])
