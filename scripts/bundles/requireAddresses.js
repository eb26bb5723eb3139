/** docs/build-settings.md marks these. */
const addresses = [
  'BASE_URL',
  'BASE_WWW_URL',
  'HOST_SAFETY_URL',
  'HELP_CENTER_URL',
  'IMAGE_DELIVERY_URL',
  'IMAGE_UPLOAD_URL',
]

/** Stops a build for users without these settings. In other builds they lead to the local server. */
exports.requireAddresses = (platform) => {
  // With a key, phones call Google itself.
  const hasGoogle = platform !== 'web' && process.env.EXPO_PUBLIC_GOOGLE_KEY
  const missing = [...addresses, ...(hasGoogle ? [] : ['GOOGLE_MAPS_URL'])]
    .map((name) => `EXPO_PUBLIC_${name}`)
    .filter((name) => !process.env[name])
  if (missing.length === 0) return
  throw new Error(`A build for users also needs ${missing.join(', ')}: see docs/build-settings.md`)
}
