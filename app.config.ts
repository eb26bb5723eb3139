import type { ExpoConfig } from 'expo/config'
import permissionTexts from './scripts/native/permissionTexts.json'

const env = process.env

/** Its package refuses to prepare a single platform. */
const hasFirebase = env.ANDROID_FIREBASE_FILE && env.IOS_FIREBASE_FILE

/** Each server has a key of its own, and a build may know only one of them. */
const hasPush =
  env.EXPO_PUBLIC_ONE_SIGNAL_KEY_PROD ||
  env.EXPO_PUBLIC_ONE_SIGNAL_KEY_BETA ||
  env.EXPO_PUBLIC_ONE_SIGNAL_KEY_ALPHA

/** Settings of the native projects that `expo prebuild` makes; keys come from the build settings. */
const nativePlugins: ExpoConfig['plugins'] = [
  'expo-font',
  'expo-localization',
  'expo-secure-store',
  'expo-asset',
  'expo-status-bar',
  './scripts/native/withLightStart.js',
  './scripts/native/withMaterialTheme.js',
  './scripts/native/withoutOldLinks.js',
  ['expo-screen-orientation', { initialOrientation: 'PORTRAIT_UP' }],
  'expo-location',
  [
    'expo-splash-screen',
    // The app's own loader follows on the same colour.
    { backgroundColor: '#000000', image: './app/assets/images/splash.png', imageWidth: 200 },
  ],
  [
    'expo-build-properties',
    {
      // Android tells only who asks for it that a phone can call.
      android: { manifestQueries: { intent: [{ action: 'VIEW', data: { scheme: 'tel' } }] } },
      ios: {
        // Without it iOS ends an app that is built with Xcode 27. The next SDK does so by itself.
        enableSceneSupport: true,
        // Firebase's iOS packages are static frameworks; its own parts read headers that those hide.
        ...(hasFirebase && {
          useFrameworks: 'static',
          forceStaticLinking: ['RNFBApp', 'RNFBAnalytics', 'RNFBRemoteConfig'],
        }),
      },
    },
  ],
]

if (env.SENTRY_ORG) {
  nativePlugins.push([
    '@sentry/react-native/expo',
    { url: 'https://sentry.io/', organization: env.SENTRY_ORG, project: env.SENTRY_PROJECT },
  ])
}
if (hasFirebase) {
  nativePlugins.push('@react-native-firebase/app')
}
if (env.BRANCH_KEY) {
  nativePlugins.push(['./scripts/native/withShortLinks.js', { key: env.BRANCH_KEY }])
}
if (env.INTERCOM_APP_ID) {
  nativePlugins.push([
    '@intercom/intercom-react-native',
    {
      appId: env.INTERCOM_APP_ID,
      androidApiKey: env.INTERCOM_ANDROID_KEY,
      iosApiKey: env.INTERCOM_IOS_KEY,
    },
  ])
}
if (env.EXPO_PUBLIC_STRIPE_MERCHANT_ID) {
  nativePlugins.push([
    '@stripe/stripe-react-native',
    { merchantIdentifier: env.EXPO_PUBLIC_STRIPE_MERCHANT_ID, enableGooglePay: true },
  ])
}
if (hasPush) {
  nativePlugins.push([
    'onesignal-expo-plugin',
    { mode: env.EXPO_PUBLIC_ENVIRONMENT === 'PRODUCTION' ? 'production' : 'development' },
  ])
}
if (env.EXPO_PUBLIC_FACEBOOK_APP_ID) {
  nativePlugins.push([
    'react-native-fbsdk-next',
    {
      appID: env.EXPO_PUBLIC_FACEBOOK_APP_ID,
      clientToken: env.EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN ?? '',
      displayName: 'Corvantia',
      scheme: `fb${env.EXPO_PUBLIC_FACEBOOK_APP_ID}`,
      isAutoInitEnabled: false,
    },
  ])
}
if (env.EXPO_PUBLIC_GOOGLE_IOS_URL_SCHEME) {
  nativePlugins.push([
    '@react-native-google-signin/google-signin',
    { iosUrlScheme: env.EXPO_PUBLIC_GOOGLE_IOS_URL_SCHEME },
  ])
}

/** Web addresses that open the app; each host has to name the app in its own files. */
const linkHosts: string[] | undefined = env.LINK_HOSTS?.split(',')

const shortLinks = [env.EXPO_PUBLIC_SHORT_LINK_URL, env.EXPO_PUBLIC_SHORT_LINK_ALPHA_URL]
const isForShortLinks = (host: string) =>
  host.endsWith('.app.link') || shortLinks.some((address) => address?.includes(`//${host}`))

/**
 * The pages of the web site that the app has screens for, a slash at the end standing for all that
 * follows. Android opens the other ones in a browser: those that the app claimed in vain, as the
 * terms, would open nowhere.
 */
const webPages = [
  '/boards',
  '/boards/',
  '/booking_details/',
  '/calendar',
  '/ideas/',
  '/inbox',
  '/inbox/',
  '/invite/',
  '/manage_booking/',
  '/mylistings',
  '/pages/listings/',
  '/referrals',
  '/referrals/',
  '/settings',
]

const claim = (host: string) => ({
  action: 'VIEW',
  autoVerify: true,
  data: isForShortLinks(host)
    ? [{ scheme: 'https', host }]
    : webPages.map((page) => ({
        scheme: 'https',
        host,
        [page.endsWith('/') ? 'pathPrefix' : 'path']: page,
      })),
  category: ['BROWSABLE', 'DEFAULT'],
})

const config: ExpoConfig = {
  name: 'Corvantia',
  slug: 'corvantia',
  version: '1.0.0',
  scheme: [...new Set(['corvantia', env.EXPO_PUBLIC_STRIPE_URL_SCHEME || 'corvantia'])],
  orientation: 'portrait',
  icon: './app/assets/images/app-icon.png',
  userInterfaceStyle: 'light',
  // Android draws the buttons of its dialogs in it, and the payment service its screens.
  primaryColor: '#6C30D1',
  platforms: ['android', 'ios', 'web'],
  // English too: an iPhone would take the second language of its owner for an app that lacks the first.
  locales: Object.fromEntries(
    Object.entries(permissionTexts).map(([language, ios]) => [language, { ios }]),
  ),
  ios: {
    bundleIdentifier: env.APP_BUNDLE_ID ?? 'com.corvantia.app',
    buildNumber: env.APP_BUILD_NUMBER ?? '1',
    supportsTablet: false,
    appleTeamId: env.APPLE_TEAM_ID,
    entitlements: { 'com.apple.developer.applesignin': ['Default'] },
    associatedDomains: linkHosts?.map((host) => `applinks:${host}`),
    infoPlist: {
      // Apple refuses an app without a sentence for all that its packages could ask for.
      ...permissionTexts.en,
      CFBundleAllowMixedLocalizations: true,
      // A part of Facebook's package is in every build, and ends an app that has no id.
      ...(!env.EXPO_PUBLIC_FACEBOOK_APP_ID && {
        FacebookAppID: '0',
        FacebookAutoLogAppEventsEnabled: false,
      }),
    },
    googleServicesFile: env.IOS_FIREBASE_FILE,
  },
  android: {
    // A backup would hold what the app has stored of its user.
    allowBackup: false,
    package: env.APP_BUNDLE_ID ?? 'com.corvantia.app',
    permissions: ['android.permission.CAMERA'],
    // Standard ones that nothing here needs, but for push messages, which may vibrate. The calendar is
    // only opened, never read, and the phone's own camera films.
    blockedPermissions: [
      'android.permission.READ_CALENDAR',
      'android.permission.RECORD_AUDIO',
      'android.permission.WRITE_CALENDAR',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_EXTERNAL_STORAGE',
      ...(hasPush ? [] : ['android.permission.VIBRATE']),
    ],
    adaptiveIcon: {
      foregroundImage: './app/assets/images/icon-letter.png',
      monochromeImage: './app/assets/images/icon-letter.png',
      backgroundImage: './app/assets/images/icon-ground.png',
    },
    versionCode: Number(env.APP_BUILD_NUMBER ?? 1),
    googleServicesFile: env.ANDROID_FIREBASE_FILE,
    // Without any key a map ends the app; with a wrong one it stays empty.
    config: { googleMaps: { apiKey: env.EXPO_PUBLIC_GOOGLE_KEY || 'none' } },
    intentFilters: linkHosts?.map(claim),
  },
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true },
  plugins: nativePlugins,
}

export default config
