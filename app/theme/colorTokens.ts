/** The app's colours. Within a family the number is a step from light to dark. */
const base = {
  baseWhite: '#ffffff',
  baseBlack: '#000000',
} as const

/**
 * purple600 is 133, 89, 236 in decimal. The outer circle of locationMarker in the legacy theme
 * repeats these numbers with an opacity, so change both together.
 */
const purples = {
  purple200: '#F3EEFD',
  purple300: '#DBD0FE',
  purple400: '#C3B2FF',
  purple600: '#8559EC',
  purple700: '#714BD6',
  purple800: '#6C30D1',
  purple900: '#5627B0',
} as const

/**
 * gray900 is 18 in each channel. The translucent gray900At30, gray900At60 and gray900At80 write
 * that out as rgba, so they don't follow a change here.
 */
const grays = {
  gray100: '#F8F9FA',
  gray150: '#F5F6F8',
  gray200: '#F2F3F6',
  gray300: '#E9EBEF',
  gray400: '#D1D3DB',
  gray500: '#AEAFBD',
  gray600: '#6A6E7A',
  gray700: '#42454B',
  gray800: '#242427',
  gray900: '#121212',
} as const

const blues = {
  blue100: '#ECF3FB',
  blue700: '#107EE6',
  blue800: '#0E6EC8',
} as const

const reds = {
  red100: '#FFEDED',
  red400: '#FD979D',
  red700: '#E8373F',
  red800: '#E52029',
  red900: '#C71119',
} as const

const greens = {
  green100: '#F2FBF8',
  green700: '#04B675',
  green800: '#00AD6E',
  green900: '#008051',
} as const

/**
 * Each of these also has a name by meaning: feedbackCream, feedbackYellow and feedbackGold.
 */
const yellows = {
  yellow200: '#F7F3EB',
  yellow600: '#FFC453',
  yellow900: '#886A2F',
} as const

/**
 * These have no steps, so no number in the name.
 */
const brands = {
  brandPurple: '#A578FF',
  brandRed: '#E82953',
  brandPink: '#FFB9C6',
  brandPeach: '#FFD7D5',
  brandBlue: '#7595E6',
  brandGreen: '#40C8A4',
  brandYellow: '#FFD083',
} as const

/** Translucent colours. The last number is the opacity in percent. */
const translucents = {
  transparent: 'rgba(255,255,255,0)',
  baseBlackAt60: 'rgba(0,0,0,0.6)',
  gray900At30: 'rgba(18,18,18,0.3)',
  gray900At60: 'rgba(18,18,18,0.6)',
  gray900At80: 'rgba(18,18,18,0.8)',
} as const

/** Colours by their meaning. */
const semantics = {
  feedbackRed: reds.red800,
  feedbackGreen: greens.green800,
  feedbackBlue: blues.blue800,
  feedbackCream: yellows.yellow200,
  feedbackYellow: yellows.yellow600,
  feedbackGold: yellows.yellow900,
} as const

/**
 * One flat object: if two groups shared a name, the later one would silently win. The family
 * prefixes keep the names apart.
 */
export const colorTokens = {
  ...base,
  ...purples,
  ...grays,
  ...blues,
  ...reds,
  ...greens,
  ...yellows,
  ...brands,
  ...translucents,
  ...semantics,
} as const
