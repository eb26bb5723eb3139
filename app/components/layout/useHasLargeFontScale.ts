import { useWindowDimensions } from 'react-native'

/** From so large letters on, what stands side by side or keeps its place has to give way. */
const LARGE_SCALE = 1.5

export const useHasLargeFontScale = () => useWindowDimensions().fontScale >= LARGE_SCALE
