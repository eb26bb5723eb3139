import { PermissionsAndroid, Platform } from 'react-native'

/** 'denied' may still be asked, 'blocked' may not. */
export type CameraPermission = 'unavailable' | 'denied' | 'granted' | 'blocked' | 'limited'

const { CAMERA } = PermissionsAndroid.PERMISSIONS

/** iOS itself asks when the camera opens. */
export async function checkCamera(): Promise<CameraPermission> {
  if (Platform.OS !== 'android') return 'granted'
  return (await PermissionsAndroid.check(CAMERA)) ? 'granted' : 'denied'
}

/** Android answers at once, without a question, for who has refused for good. */
export const askForCamera = async () =>
  (await PermissionsAndroid.request(CAMERA)) === PermissionsAndroid.RESULTS.GRANTED
