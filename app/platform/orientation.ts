import { lockAsync, OrientationLock } from 'expo-screen-orientation'

export const lockPortrait = () => lockAsync(OrientationLock.PORTRAIT_UP)
