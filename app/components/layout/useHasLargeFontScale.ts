import { useWindowDimensions } from 'react-native'

/** From this font scale on, content in a row is stacked, and pinned content scrolls. */
const LARGE_SCALE = 1.5

export const useHasLargeFontScale = () => useWindowDimensions().fontScale >= LARGE_SCALE
