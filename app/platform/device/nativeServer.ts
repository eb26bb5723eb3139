import { NativeModules, Platform } from 'react-native'

/** Only the iOS app has native code that sends requests to the server itself. */
export function switchNativeServer(url: string) {
  if (Platform.OS === 'ios') NativeModules.CVRNBridge?.switchServer(url)
}
