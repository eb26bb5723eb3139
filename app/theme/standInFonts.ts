import { faces } from './typography'

/**
 * Until a font has loaded, browsers hide its text, and after three seconds they take a serif font. These rules declare
 * similar fonts of Android, iOS, Windows and Linux under the same names, with the same width, so that no line breaks
 * elsewhere in the meantime. Of several rules for one name, the last one with an installed font counts.
 *
 * `local` takes PostScript names. The banner's font is taller than the others, so its stand-ins need its height, too.
 */
export const standInRules = `
@font-face {
  font-family: "${faces.book}";
  src: local("Roboto-Regular"), local("ArialMT"), local("LiberationSans");
}
@font-face {
  font-family: "${faces.medium}";
  src: local("Roboto-Medium"), local("ArialMT"), local("LiberationSans");
}
@font-face {
  font-family: "${faces.bold}";
  src: local("Arial-BoldMT"), local("LiberationSans-Bold");
  size-adjust: 94%;
}
@font-face {
  font-family: "${faces.bold}";
  src: local("Roboto-Bold");
}
@font-face {
  font-family: "Druk-Bold";
  src: local("Arial-BoldMT"), local("LiberationSans-Bold");
  size-adjust: 84%;
  ascent-override: 140%;
  descent-override: 39%;
}
@font-face {
  font-family: "Druk-Bold";
  src: local("Roboto-Bold");
  size-adjust: 90%;
  ascent-override: 131%;
  descent-override: 37%;
}
@font-face {
  font-family: "Druk-Bold";
  src: local("RobotoCondensed-Bold"), local("ArialNarrow-Bold"), local("LiberationSansNarrow-Bold");
  ascent-override: 118%;
  descent-override: 33%;
}`
