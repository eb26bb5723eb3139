import { Dimensions } from 'react-native'

const { width, height } = Dimensions.get('window')

export const windowSize = { width, height, screenHeight: Dimensions.get('screen').height }
