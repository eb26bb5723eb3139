/** Adds the final slash: paths such as "pages/…" are appended to a base URL directly. */
const base = (value: string | undefined, fallback: string) => {
  const address = value || fallback
  return !address || address.endsWith('/') ? address : `${address}/`
}

/** The URLs, credentials and keys of the test servers: empty in every build but "DEV". */
const noTestServers = {
  ALPHA_URL: '',
  BETA_URL: '',
  CLOUDFLARE_CLIENT_ID: '',
  CLOUDFLARE_CLIENT_SECRET: '',
  ALPHA_GOOGLE_PEOPLE_KEY: '',
  BETA_GOOGLE_PEOPLE_KEY: '',
  ONE_SIGNAL_KEY_BETA: '',
  ONE_SIGNAL_KEY_ALPHA: '',
  ALPHA_FACEBOOK_KEY: '',
  ALPHA_FACEBOOK_CLIENT_TOKEN: '',
  BETA_FACEBOOK_KEY: '',
  BETA_FACEBOOK_CLIENT_TOKEN: '',
  BETA_ANDROID_GOOGLE_OAUTH2_CLIENT_ID: '',
  IOS_ALPHA_GOOGLE_OAUTH2_CLIENT_ID: '',
  IOS_BETA_GOOGLE_OAUTH2_CLIENT_ID: '',
}

/**
 * The build-time settings. The bundler inlines only variables whose names are written out in full, so none
 * can be looked up dynamically. `host` runs the local marketplace server, to which development builds send
 * requests whose base URL isn't set; `system` selects the production URL. No secret has a default.
 */
export function readSettings(host: string, system: 'android' | 'ios' | 'web') {
  const server =
    (process.env.EXPO_PUBLIC_ENVIRONMENT || 'DEV') === 'DEV'
      ? `${host}:${process.env.EXPO_PUBLIC_SERVER_PORT || '4010'}/`
      : ''
  const production = {
    android: process.env.EXPO_PUBLIC_PRODUCTION_ANDROID_URL,
    ios: process.env.EXPO_PUBLIC_PRODUCTION_IOS_URL,
    web: process.env.EXPO_PUBLIC_PRODUCTION_WEB_URL,
  }[system]
  // A page can't call Google's place service itself; the local server or a proxy does it.
  const hasGoogle = system !== 'web' && Boolean(process.env.EXPO_PUBLIC_GOOGLE_KEY)

  return {
    APP_KEY: process.env.EXPO_PUBLIC_APP_KEY || 'main',
    ENVIRONMENT: process.env.EXPO_PUBLIC_ENVIRONMENT || 'DEV',
    APP_ENVIRONMENT: process.env.EXPO_PUBLIC_APP_ENVIRONMENT || '',

    BASE_URL: base(process.env.EXPO_PUBLIC_BASE_URL, server),
    PRODUCTION_URL: base(production || process.env.EXPO_PUBLIC_BASE_URL, server),
    CV_BAKED_AUTH: process.env.EXPO_PUBLIC_CV_BAKED_AUTH || '',

    BASE_WWW_URL: base(process.env.EXPO_PUBLIC_BASE_WWW_URL, server),
    BOOKING_SITE_URL: base(process.env.EXPO_PUBLIC_BOOKING_SITE_URL, server),
    HOST_SAFETY_URL: base(process.env.EXPO_PUBLIC_HOST_SAFETY_URL, server),
    HELP_CENTER_URL: base(process.env.EXPO_PUBLIC_HELP_CENTER_URL, server),
    SURVEY_URL: base(process.env.EXPO_PUBLIC_SURVEY_URL, server),
    SHORT_LINK_URL: base(process.env.EXPO_PUBLIC_SHORT_LINK_URL, server),
    SHORT_LINK_ALPHA_URL: base(process.env.EXPO_PUBLIC_SHORT_LINK_ALPHA_URL, server),
    SUPPORT_PHONE_NUMBER: process.env.EXPO_PUBLIC_SUPPORT_PHONE_NUMBER || '',
    /** The iOS store page that an invitation leads to. */
    APP_STORE: process.env.EXPO_PUBLIC_APP_STORE || '',
    /** The app's id in Apple's store, and its package name in Google's. */
    APPLE_ID: process.env.EXPO_PUBLIC_APPLE_ID || '',
    GOOGLE_PACKAGE_NAME: process.env.EXPO_PUBLIC_GOOGLE_PACKAGE_NAME || '',

    IMAGE_ACCOUNT: process.env.EXPO_PUBLIC_IMAGE_ACCOUNT || 'corvantia',
    IMAGE_DELIVERY_URL: base(process.env.EXPO_PUBLIC_IMAGE_DELIVERY_URL, server),
    IMAGE_UPLOAD_URL: base(process.env.EXPO_PUBLIC_IMAGE_UPLOAD_URL, server),
    IMAGE_UPLOAD_PRESET: process.env.EXPO_PUBLIC_IMAGE_UPLOAD_PRESET || 'rb5kw3hu',
    REVIEW_IMAGE_UPLOAD_PRESET: process.env.EXPO_PUBLIC_REVIEW_IMAGE_UPLOAD_PRESET || '',

    GOOGLE_KEY: process.env.EXPO_PUBLIC_GOOGLE_KEY || '',
    GOOGLE_MAPS_URL: base(
      process.env.EXPO_PUBLIC_GOOGLE_MAPS_URL,
      hasGoogle ? 'https://maps.googleapis.com/' : server,
    ),
    GOOGLE_PEOPLE_URL: base(
      process.env.EXPO_PUBLIC_GOOGLE_PEOPLE_URL,
      hasGoogle ? 'https://people.googleapis.com/' : server,
    ),
    GOOGLE_PEOPLE_KEY: process.env.EXPO_PUBLIC_GOOGLE_PEOPLE_KEY || '',

    /** Map tiles for browsers, as "https://…/{z}/{x}/{y}.png". */
    MAP_TILES_URL: process.env.EXPO_PUBLIC_MAP_TILES_URL || '',

    SEGMENT_KEY: process.env.EXPO_PUBLIC_SEGMENT_KEY || '',
    SENTRY_KEY: process.env.EXPO_PUBLIC_SENTRY_KEY || '',
    STATSIG_API_KEY: process.env.EXPO_PUBLIC_STATSIG_API_KEY || '',
    FORTER_SITE_ID: process.env.EXPO_PUBLIC_FORTER_SITE_ID || '',
    ONE_SIGNAL_KEY_PROD: process.env.EXPO_PUBLIC_ONE_SIGNAL_KEY_PROD || '',

    STRIPE_MERCHANT_ID: process.env.EXPO_PUBLIC_STRIPE_MERCHANT_ID || '',
    STRIPE_URL_SCHEME: process.env.EXPO_PUBLIC_STRIPE_URL_SCHEME || 'corvantia',

    APPLE_CLIENT_ID: process.env.EXPO_PUBLIC_APPLE_CLIENT_ID || '',
    APPLE_REDIRECT_URL: process.env.EXPO_PUBLIC_APPLE_REDIRECT_URL || '',
    FACEBOOK_APP_ID: process.env.EXPO_PUBLIC_FACEBOOK_APP_ID || '',
    GOOGLE_IOS_URL_SCHEME: process.env.EXPO_PUBLIC_GOOGLE_IOS_URL_SCHEME || '',
    ANDROID_GOOGLE_OAUTH2_CLIENT_ID: process.env.EXPO_PUBLIC_ANDROID_GOOGLE_OAUTH2_CLIENT_ID || '',
    IOS_GOOGLE_OAUTH2_CLIENT_ID: process.env.EXPO_PUBLIC_IOS_GOOGLE_OAUTH2_CLIENT_ID || '',

    ...noTestServers,
    // The bundler drops this from every build but "DEV".
    ...((process.env.EXPO_PUBLIC_ENVIRONMENT || 'DEV') === 'DEV' && {
      ALPHA_URL: base(process.env.EXPO_PUBLIC_ALPHA_URL, server),
      BETA_URL: base(process.env.EXPO_PUBLIC_BETA_URL, server),
      CLOUDFLARE_CLIENT_ID: process.env.EXPO_PUBLIC_CLOUDFLARE_CLIENT_ID || '',
      CLOUDFLARE_CLIENT_SECRET: process.env.EXPO_PUBLIC_CLOUDFLARE_CLIENT_SECRET || '',
      ALPHA_GOOGLE_PEOPLE_KEY: process.env.EXPO_PUBLIC_ALPHA_GOOGLE_PEOPLE_KEY || '',
      BETA_GOOGLE_PEOPLE_KEY: process.env.EXPO_PUBLIC_BETA_GOOGLE_PEOPLE_KEY || '',
      ONE_SIGNAL_KEY_BETA: process.env.EXPO_PUBLIC_ONE_SIGNAL_KEY_BETA || '',
      ONE_SIGNAL_KEY_ALPHA: process.env.EXPO_PUBLIC_ONE_SIGNAL_KEY_ALPHA || '',
      ALPHA_FACEBOOK_KEY: process.env.EXPO_PUBLIC_ALPHA_FACEBOOK_KEY || '',
      ALPHA_FACEBOOK_CLIENT_TOKEN: process.env.EXPO_PUBLIC_ALPHA_FACEBOOK_CLIENT_TOKEN || '',
      BETA_FACEBOOK_KEY: process.env.EXPO_PUBLIC_BETA_FACEBOOK_KEY || '',
      BETA_FACEBOOK_CLIENT_TOKEN: process.env.EXPO_PUBLIC_BETA_FACEBOOK_CLIENT_TOKEN || '',
      BETA_ANDROID_GOOGLE_OAUTH2_CLIENT_ID:
        process.env.EXPO_PUBLIC_BETA_ANDROID_GOOGLE_OAUTH2_CLIENT_ID || '',
      IOS_ALPHA_GOOGLE_OAUTH2_CLIENT_ID:
        process.env.EXPO_PUBLIC_IOS_ALPHA_GOOGLE_OAUTH2_CLIENT_ID || '',
      IOS_BETA_GOOGLE_OAUTH2_CLIENT_ID:
        process.env.EXPO_PUBLIC_IOS_BETA_GOOGLE_OAUTH2_CLIENT_ID || '',
    }),
  }
}
