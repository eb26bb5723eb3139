import { requireOptionalNativeModule } from 'expo'
import { PermissionsAndroid, Platform } from 'react-native'

/** 'denied' may still be asked, 'blocked' may not. */
export type CameraPermission = 'unavailable' | 'denied' | 'granted' | 'blocked' | 'limited'

const { CAMERA } = PermissionsAndroid.PERMISSIONS

/**
 * A part of expo-image-picker, which is in the app on iPhones alone and for this alone: without it
 * the camera would open in black for who has refused it.
 */
type Camera = {
  getCameraPermissionsAsync(): Promise<{ status: 'granted' | 'denied' | 'undetermined' }>
  requestCameraPermissionsAsync(): Promise<{ granted: boolean }>
}

const iPhoneCamera =
  Platform.OS === 'ios' ? requireOptionalNativeModule<Camera>('ExponentImagePicker') : null

/** An iPhone asks only once. */
const meanings = { granted: 'granted', denied: 'blocked', undetermined: 'denied' } as const

export async function checkCamera(): Promise<CameraPermission> {
  if (Platform.OS === 'android') {
    return (await PermissionsAndroid.check(CAMERA)) ? 'granted' : 'denied'
  }
  if (!iPhoneCamera) return 'unavailable'
  return meanings[(await iPhoneCamera.getCameraPermissionsAsync()).status]
}

/** Android answers at once, without a question, for who has refused for good. */
export async function askForCamera() {
  if (Platform.OS === 'android') {
    return (await PermissionsAndroid.request(CAMERA)) === PermissionsAndroid.RESULTS.GRANTED
  }
  return (await iPhoneCamera?.requestCameraPermissionsAsync())?.granted ?? false
}
