import { windowSize } from 'app/platform/device/windowSize'

/** The size of the app's window at its start. Phones show the app in portrait only. */
export const { width: windowWidth, height: windowHeight } = windowSize
