import { PixelRatio } from 'react-native'
import { windowSize } from 'app/platform/device/windowSize'

/** The size of the app's window at its start. Phones show the app in portrait only. */
export const { width: windowWidth, height: windowHeight } = windowSize

/**
 * Whether Android shows its navigation bar (soft keys), which takes up part of the screen.
 * @public
 */
export const hasSoftKeys = windowSize.screenHeight - windowHeight > 25

// The screen that designs are drawn for.
const BASE_WIDTH = 414
const BASE_HEIGHT = 896

/** @public */
export const normalizeWidth = (size: number, baseWidth = BASE_WIDTH) =>
  PixelRatio.roundToNearestPixel(windowWidth * (size / baseWidth))

/** @public */
export const normalizeHeight = (size: number, baseHeight = BASE_HEIGHT) =>
  PixelRatio.roundToNearestPixel(windowHeight * (size / baseHeight))

/** @public */
export const normalizeFont = (size: number, baseWidth = BASE_WIDTH, baseHeight = BASE_HEIGHT) =>
  Math.round(size * Math.min(windowWidth / baseWidth, windowHeight / baseHeight))
