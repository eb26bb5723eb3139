import { useEffect } from 'react'
import { faces } from './typography'

/** The fonts of phones, compressed by scripts/fonts/makeWebFonts.mjs. */
const fonts = {
  'ABCSocial-Book': require('app/assets/fonts/HankenGrotesk-Regular.woff2'),
  'ABCSocial-Medium': require('app/assets/fonts/HankenGrotesk-Medium.woff2'),
  'ABCSocial-Bold': require('app/assets/fonts/HankenGrotesk-Bold.woff2'),
  'ABCSocialMono-Regular-Trial': require('app/assets/fonts/DMMono-Regular.woff2'),
  'Druk-Bold': require('app/assets/fonts/Anton-Regular.woff2'),
  'corvantia-icons-2017': require('app/assets/fonts/corvantia-icons-2017.woff2'),
}

/**
 * Loads the fonts while the loader still covers the app. By itself, a browser would load a font only for its first
 * text, and hide the text until then.
 */
export const useAppFonts = () =>
  useEffect(() => {
    for (const [name, file] of Object.entries(fonts)) {
      const font = new FontFace(name, `url(${file})`)
      document.fonts.add(font)
      // No screen uses the monospaced font yet. If a font fails to load, the browser takes one of its own.
      if (name !== faces.regular) font.load().catch(() => {})
    }
  }, [])
