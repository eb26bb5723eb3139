import { colorTokens } from './colorTokens'
import { opacityTokens } from './opacityTokens'
import { radiusTokens } from './radiusTokens'
import { faces, typography } from './typography'

/** The older theme, which most screens still read. Its values follow the nearest design token. */
export const colors = {
  white: colorTokens.baseWhite,
  black: colorTokens.baseBlack,
  blackClear: 'rgba(0,0,0,0.6)',
  transparent: 'rgba(255,255,255,0)',
  shadow: colorTokens.gray900,
  brandPrimary: colorTokens.purple600,
  gold: colorTokens.yellow600,
  cream: colorTokens.yellow200,
  gray100: colorTokens.gray100,
  gray150: '#F5F6F8',
  gray200: colorTokens.gray200,
  gray300: colorTokens.gray300,
  gray400: colorTokens.gray400,
  gray500: colorTokens.gray500,
  gray600: colorTokens.gray600,
  gray700: colorTokens.gray700,
  gray800: colorTokens.gray800,
  gray900: colorTokens.gray900,
  gray900_translucent: 'rgba(18,18,18,0.6)',
  gray900_translucent80: 'rgba(18,18,18,0.8)',
  gray900_disabled: 'rgba(18,18,18,0.3)',
  red: colorTokens.red800,
  red100: colorTokens.red100,
  red200: colorTokens.red400,
  red300: colorTokens.red700,
  red_disabled: colorTokens.red100,
  green100: colorTokens.green100,
  // White words stand on it, and it colours words on white.
  green200: colorTokens.green900,
  green300: colorTokens.green900,
  blue100: colorTokens.blue100,
  blue200: colorTokens.blue700,
  orange100: colorTokens.brandPeach,
  orange200: colorTokens.yellow900,
  purple100: colorTokens.purple200,
  purple300: colorTokens.purple300,
} as const

export const colorsV2 = {
  white: colorTokens.baseWhite,
  gray200: colorTokens.gray200,
  gray300: colorTokens.gray300,
  gray400: colorTokens.gray400,
  gray600: colorTokens.gray600,
  gray700: colorTokens.gray700,
  gray900: colorTokens.gray900,
  gray900opacity: 'rgba(18,18,18,0.6)',
  purple800: colorTokens.purple800,
  red400: colorTokens.red400,
  red800: colorTokens.red800,
  blue800: colorTokens.blue800,
  yellow200: colorTokens.yellow200,
  yellow900: colorTokens.yellow900,
} as const

export const opacity = {
  active: opacityTokens.active,
  inactive: opacityTokens.inactive,
  initial: opacityTokens.initial,
} as const

export const borderRadius = {
  regular: radiusTokens.rounded6,
  circle: radiusTokens.roundedCircular,
  pill: radiusTokens.roundedCircular,
  label: radiusTokens.rounded4,
} as const

export const fontFamilies = { bold: faces.bold, medium: faces.medium, icons: faces.icons } as const
export const fontSizes = { xs: 12, md: 16 } as const
export const lineHeights = { sm: 20 } as const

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

export const corvantiaHeadlines = {
  H1: typography.headline6B,
  H2: typography.headline5B,
  H3: typography.headline4B,
  H4: typography.headline3B,
  H5: typography.headline2M,
  H6: typography.headline1M,
} as const

/** The stars are characters of the icon font. */
export const corvantiaRating = {
  Small: { fontFamily: faces.icons, fontSize: 16, lineHeight: 20, color: colorTokens.gray900 },
  Large: { fontFamily: faces.icons, fontSize: 40, lineHeight: 48, color: colorTokens.gray900 },
} as const

export const loaderSize = { small: 'small', medium: 'large' } as const

export const borders = {
  checkboxStandard: { borderWidth: 1, borderColor: colorTokens.gray600 },
  outlineDark: { borderWidth: 1, borderColor: colorTokens.gray900 },
} as const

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

export const legacyTheme = {
  colors,
  colorsV2,
  opacity,
  borderRadius,
  corvantiaTypography,
  corvantiaHeadlines,
  corvantiaRating,
  loaderSize,
  fontFamilies,
  fontSizes,
  lineHeights,
  borders,
  locationMarker,
} as const
