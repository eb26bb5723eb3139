import { useEffect } from 'react'
import { withTimeout } from 'app/platform/device/withTimeout'
import { standInRules } from './standInFonts'
import { faces } from './typography'

/**
 * The fonts of phones, compressed by scripts/fonts/makeWebFonts.mjs, in the order in which the first screens need
 * them.
 */
const files = {
  [faces.medium]: require('app/assets/fonts/HankenGrotesk-Medium.woff2'),
  [faces.book]: require('app/assets/fonts/HankenGrotesk-Regular.woff2'),
  [faces.icons]: require('app/assets/fonts/corvantia-icons-2017.woff2'),
  'Druk-Bold': require('app/assets/fonts/Anton-Regular.woff2'),
  [faces.bold]: require('app/assets/fonts/HankenGrotesk-Bold.woff2'),
  [faces.regular]: require('app/assets/fonts/DMMono-Regular.woff2'),
}

/** In milliseconds. A font that takes longer, or never comes, doesn't hold up the others. */
const NEXT_AFTER = 5000

/** One after the other: on a slow network, all at once would delay the first responses of the server. */
async function loadFonts() {
  const style = document.createElement('style')
  style.textContent = standInRules
  document.head.append(style)
  const fonts = Object.entries(files).map(([name, file]) => new FontFace(name, `url(${file})`))
  // The icons have no stand-in, and no screen uses the last font yet.
  for (const font of fonts) if (!standInRules.includes(`"${font.family}"`)) document.fonts.add(font)
  for (const font of fonts.slice(0, -1)) {
    // From here on it takes precedence over its stand-in, which stays if the font fails to load.
    const added = font.load().then(() => document.fonts.add(font))
    await withTimeout(added, NEXT_AFTER).catch(() => {})
  }
}

/** Loads the fonts while the loader still covers the app. By itself, a browser would load a font for its first text. */
export const useAppFonts = () => useEffect(() => void loadFonts(), [])
