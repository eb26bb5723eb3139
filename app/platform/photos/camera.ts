import { requireOptionalNativeModule } from 'expo'
import { PermissionsAndroid, Platform } from 'react-native'

/** 'denied' can be requested again, 'blocked' can't. */
export type CameraPermission = 'unavailable' | 'denied' | 'granted' | 'blocked' | 'limited'

const { CAMERA } = PermissionsAndroid.PERMISSIONS

/**
 * A part of expo-image-picker's native module, which only iOS has, and only for this: without a check the
 * camera would open with a black picture for users who have denied the permission.
 */
type Camera = {
  getCameraPermissionsAsync(): Promise<{ status: 'granted' | 'denied' | 'undetermined' }>
  requestCameraPermissionsAsync(): Promise<{ granted: boolean }>
}

const iPhoneCamera =
  Platform.OS === 'ios' ? requireOptionalNativeModule<Camera>('ExponentImagePicker') : null

/** iOS prompts only once. */
const meanings = { granted: 'granted', denied: 'blocked', undetermined: 'denied' } as const

export async function checkCamera(): Promise<CameraPermission> {
  if (Platform.OS === 'android') {
    return (await PermissionsAndroid.check(CAMERA)) ? 'granted' : 'denied'
  }
  if (!iPhoneCamera) return 'unavailable'
  return meanings[(await iPhoneCamera.getCameraPermissionsAsync()).status]
}

/** If the user has denied it for good, Android returns at once without a prompt. */
export async function askForCamera() {
  if (Platform.OS === 'android') {
    return (await PermissionsAndroid.request(CAMERA)) === PermissionsAndroid.RESULTS.GRANTED
  }
  return (await iPhoneCamera?.requestCameraPermissionsAsync())?.granted ?? false
}
