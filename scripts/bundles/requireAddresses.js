const { parseProjectEnv } = require('@expo/env')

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
function requireAddresses(platform, env = process.env) {
  if ((env.EXPO_PUBLIC_ENVIRONMENT || 'DEV') === 'DEV') return
  // With a key, phones call Google itself.
  const hasGoogle = platform !== 'web' && env.EXPO_PUBLIC_GOOGLE_KEY
  const missing = [...addresses, ...(hasGoogle ? [] : ['GOOGLE_MAPS_URL'])]
    .map((name) => `EXPO_PUBLIC_${name}`)
    .filter((name) => !env[name])
  if (missing.length === 0) return
  throw new Error(`A build for users also needs ${missing.join(', ')}: see docs/build-settings.md`)
}

/**
 * Does so before `expo export` empties the output folder. The bundler starts after that, and Expo loads the .env files
 * only then, too.
 */
function requireAddressesForExport() {
  const [, , command, ...options] = process.argv
  if (command !== 'export') return
  const { env } = parseProjectEnv(process.cwd(), { mode: 'production', silent: true })
  const platforms = options.join(' ').match(/(?<=(?:-p|--platform)[ =])\w+/g) ?? ['web']
  try {
    for (const platform of platforms) {
      requireAddresses(platform === 'all' ? 'web' : platform, { ...env, ...process.env })
    }
  } catch ({ message }) {
    // Expo would call it an error in app.config.ts.
    console.error(message)
    process.exit(1)
  }
}

module.exports = { requireAddresses, requireAddressesForExport }
