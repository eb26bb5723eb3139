/*
 * Maps the older style names to the current typography and colours, so a change to a text style
 * there reaches the screens that use these names. Sizes and borders that exist only here are
 * written out.
 */
import { colorTokens } from './colorTokens'
import { faces, typography } from './typography'

const lineHeights = { sm: 20 } as const

/**
 * Overrides must follow the spread to take effect: Mini takes size 10 from caption1, but replaces
 * its bold face and its line height of 16.
 */
export const corvantiaTypography = {
  Mini: { ...typography.caption1, fontFamily: faces.medium, lineHeight: 12 },
  Tiny: typography.caption2,
  TinyBold: { ...typography.caption2M, fontFamily: faces.bold },
  Small: typography.body1Long,
  SmallBold: typography.body1MLong,
  Regular: typography.body2,
  Medium: typography.body2M,
  Large: typography.body3,
} as const

/**
 * The numbers run against each other: H1 is the largest at 40, from headline6B, and H6 the
 * smallest at 18, from headline1M.
 */
const corvantiaHeadlines = {
  H1: typography.headline6B,
  H2: typography.headline5B,
  H3: typography.headline4B,
  H4: typography.headline3B,
  H5: typography.headline2M,
  H6: typography.headline1M,
} as const

/** The stars are characters of the icon font. */
const corvantiaRating = {
  Small: { fontFamily: faces.icons, fontSize: 16, lineHeight: 20, color: colorTokens.gray900 },
  Large: { fontFamily: faces.icons, fontSize: 40, lineHeight: 48, color: colorTokens.gray900 },
} as const

export const loaderSize = { small: 'small', medium: 'large' } as const

const borders = {
  checkboxStandard: { borderWidth: 1, borderColor: colorTokens.gray600 },
  outlineDark: { borderWidth: 1, borderColor: colorTokens.gray900 },
} as const

/**
 * Each radius is half the width, 16 of 32 and 7 of 14, which makes the boxes circles.
 */
export const locationMarker = {
  outerCircle: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(133,89,236,0.25)',
  },
  innerCircle: {
    width: 14,
    height: 14,
    borderRadius: 7,
    borderWidth: 2,
    borderColor: colorTokens.baseWhite,
    backgroundColor: colorTokens.purple600,
  },
} as const

/** The older text styles, which most screens still use, with some borders and sizes. */
export const legacyTheme = {
  corvantiaTypography,
  corvantiaHeadlines,
  corvantiaRating,
  loaderSize,
  lineHeights,
  borders,
  locationMarker,
} as const
