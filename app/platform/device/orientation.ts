import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation'

export const lockPortrait = () => lockAsync(OrientationLock.PORTRAIT_UP)

/** The screen follows the phone as it is turned. */
export const unlockOrientation = () => unlockAsync()
