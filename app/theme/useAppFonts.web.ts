import { useEffect } from 'react'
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

/** One after the other: on a slow network, all at once would delay the first responses of the server. */
async function loadFonts() {
  const fonts = Object.entries(files).map(([name, file]) => new FontFace(name, `url(${file})`))
  for (const font of fonts) document.fonts.add(font)
  // No screen uses the last one yet. If a font fails to load, the browser takes one of its own.
  for (const font of fonts.slice(0, -1)) await font.load().catch(() => {})
}

/**
 * Loads the fonts while the loader still covers the app. By itself, a browser would load a font only for its first
 * text, and hide the text until then.
 */
export const useAppFonts = () => useEffect(() => void loadFonts(), [])
