import 'app/platform/views/browserLists'
// Polyfills `crypto.getRandomValues` on phones, which the ids need.
import 'react-native-get-random-values'
import './startReporting'
import 'app/platform/device/scriptLoader'
import 'app/platform/views/gestureRoot'
import { registerRootComponent } from 'expo'
import { AppRegistry } from 'react-native'
import { TrackError } from 'app/analytics/TrackError'
import { getFraudDeviceId, startFraudPrevention } from 'app/platform/device/fraudDevice'
import { settings } from 'app/platform/settings/settings'
import { App } from './App'

registerRootComponent(App)
// The native part of a build may start the app under another name.
if (settings.APP_KEY !== 'main') AppRegistry.registerComponent(settings.APP_KEY, () => App)

getFraudDeviceId()
  .then((deviceId) => startFraudPrevention(settings.FORTER_SITE_ID, deviceId))
  .catch((error) => TrackError({ ssoid: '', location: 'forterSDK.init', detail: error }))
