import type { ExpoConfig } from 'expo/config'
import { requireAddressesForExport } from './scripts/bundles/requireAddresses'
import permissionTexts from './scripts/native/permissionTexts.json'

requireAddressesForExport()

const env = process.env

/** Both files are needed: the config plugin of Firebase fails if only one platform has its file. */
const hasFirebase = env.ANDROID_FIREBASE_FILE && env.IOS_FIREBASE_FILE

/** Each server has its own key, and a build may have only one of them. */
const hasPush =
  env.EXPO_PUBLIC_ONE_SIGNAL_KEY_PROD ||
  env.EXPO_PUBLIC_ONE_SIGNAL_KEY_BETA ||
  env.EXPO_PUBLIC_ONE_SIGNAL_KEY_ALPHA

/** `purple800` of the theme. */
const brandColor = '#6C30D1'

/** Settings of the native projects that `expo prebuild` makes; keys come from the build settings. */
const nativePlugins: ExpoConfig['plugins'] = [
  'expo-font',
  'expo-localization',
  'expo-secure-store',
  'expo-asset',
  'expo-status-bar',
  './scripts/native/withBuildMemory.js',
  './scripts/native/withLightStart.js',
  './scripts/native/withMaterialTheme.js',
  './scripts/native/withoutOldLinks.js',
  ['expo-screen-orientation', { initialOrientation: 'PORTRAIT_UP' }],
  'expo-location',
  [
    'expo-splash-screen',
    // The background of the app's own loader, which follows.
    { backgroundColor: '#000000', image: './app/assets/images/splash.png', imageWidth: 200 },
  ],
  [
    'expo-build-properties',
    {
      // Android requires this declaration before an app can check whether the phone can make calls.
      android: { manifestQueries: { intent: [{ action: 'VIEW', data: { scheme: 'tel' } }] } },
      ios: {
        // Without it iOS kills an app that is built with Xcode 27. The next Expo SDK sets it automatically.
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
    {
      // Xcode replaces it for the store. It can refuse to sign an archive with 'production'.
      mode: 'development',
      // As the app. By default it is 11.0, for which Xcode 27 no longer builds.
      iPhoneDeploymentTarget: '16.4',
      // Without them Android shows the service's own icon, a bell.
      smallIcons: ['./app/assets/images/icon-notification.png'],
      smallIconAccentColor: brandColor,
    },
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

/** Universal links: hosts whose URLs open the app. Each host has to name the app in its own association files. */
const linkHosts: string[] | undefined = env.LINK_HOSTS?.split(',')

const shortLinks = [env.EXPO_PUBLIC_SHORT_LINK_URL, env.EXPO_PUBLIC_SHORT_LINK_ALPHA_URL]
const isForShortLinks = (host: string) =>
  host.endsWith('.app.link') || shortLinks.some((address) => address?.includes(`//${host}`))

/**
 * The pages of the web site for which the app has screens. A slash at the end matches every path below it.
 * Android opens all other pages in a browser. If the app claimed a page without a screen, such as the terms,
 * it would not open anywhere.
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

const intentFilterFor = (host: string) => ({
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
  // Android uses it for the buttons of its dialogs, and the payment service for its screens.
  primaryColor: brandColor,
  platforms: ['android', 'ios', 'web'],
  // Includes English: if the app lacked the user's first language, an iPhone would use their second one.
  locales: Object.fromEntries(
    Object.entries(permissionTexts).map(([language, ios]) => [language, { ios }]),
  ),
  ios: {
    bundleIdentifier: env.APP_BUNDLE_ID ?? 'com.corvantia.app',
    buildNumber: env.APP_BUILD_NUMBER ?? '1',
    supportsTablet: false,
    appleTeamId: env.APPLE_TEAM_ID,
    entitlements: { 'com.apple.developer.applesignin': ['Default'] },
    // Otherwise Apple asks about encryption after each upload. That of HTTPS and of payments is exempt.
    config: { usesNonExemptEncryption: false },
    associatedDomains: linkHosts?.map((host) => `applinks:${host}`),
    infoPlist: {
      // Apple rejects an app without a text for every permission that its packages could request.
      ...permissionTexts.en,
      CFBundleAllowMixedLocalizations: true,
      // A part of Facebook's package is in every build, and crashes an app without an id.
      ...(!env.EXPO_PUBLIC_FACEBOOK_APP_ID && {
        FacebookAppID: '0',
        FacebookAutoLogAppEventsEnabled: false,
      }),
    },
    googleServicesFile: env.IOS_FIREBASE_FILE,
  },
  android: {
    // A backup would contain the user's data.
    allowBackup: false,
    package: env.APP_BUNDLE_ID ?? 'com.corvantia.app',
    permissions: ['android.permission.CAMERA'],
    // Permissions that packages add and the app doesn't need. Only push messages may need VIBRATE. The app opens the
    // calendar without reading it, and records videos with the phone's own camera app.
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
    // Without a key a map crashes the app; with an invalid one it stays empty.
    config: { googleMaps: { apiKey: env.EXPO_PUBLIC_GOOGLE_KEY || 'none' } },
    intentFilters: linkHosts?.map(intentFilterFor),
  },
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true },
  plugins: nativePlugins,
}

export default config
