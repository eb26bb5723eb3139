const env = process.env

const onBoth = (key) => ({ android: key, ios: key })
const firebase = onBoth(env.ANDROID_FIREBASE_FILE && env.IOS_FIREBASE_FILE)

const keys = {
  '@intercom/intercom-react-native': onBoth(env.INTERCOM_APP_ID),
  '@react-native-firebase/analytics': firebase,
  '@react-native-firebase/app': firebase,
  '@react-native-firebase/remote-config': firebase,
  'react-native-branch': onBoth(env.BRANCH_KEY),
  'react-native-fbsdk-next': onBoth(env.EXPO_PUBLIC_FACEBOOK_APP_ID),
  'react-native-onesignal': onBoth(
    env.EXPO_PUBLIC_ONE_SIGNAL_KEY_PROD ||
      env.EXPO_PUBLIC_ONE_SIGNAL_KEY_BETA ||
      env.EXPO_PUBLIC_ONE_SIGNAL_KEY_ALPHA,
  ),
}

const excludeWithoutKey = ([name, { android, ios }]) => [
  name,
  { platforms: { ...(!android && { android: null }), ...(!ios && { ios: null }) } },
]

// Autolinking: the native module of a service crashes the app when it is used without the service's key. A build
// without the key excludes the module, and the app works without the service.
module.exports = { dependencies: Object.fromEntries(Object.entries(keys).map(excludeWithoutKey)) }
