import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation'

export const lockPortrait = () => lockAsync(OrientationLock.PORTRAIT_UP)

/** Lets the screen rotate with the phone. */
export const unlockOrientation = () => unlockAsync()
