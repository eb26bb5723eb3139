import { faces } from './typography'

/** How far each font reaches above and below the baseline, in percent of its size. */
const hankenGrotesk = [100, 30.3]
const anton = [117.6, 32.9]

/**
 * Similar fonts of Android, iOS, Windows and Linux by their PostScript names, scaled to the width of the font for which
 * they stand in. Of several rows for one font, the last one with an installed font counts.
 */
const standIns: [family: string, shape: number[], scale: number, systemFonts: string[]][] = [
  [faces.book, hankenGrotesk, 100, ['Roboto-Regular', 'ArialMT', 'LiberationSans']],
  [
    faces.medium,
    hankenGrotesk,
    100,
    ['Roboto-Medium', 'Roboto-Regular', 'ArialMT', 'LiberationSans'],
  ],
  [faces.bold, hankenGrotesk, 94, ['Arial-BoldMT', 'LiberationSans-Bold']],
  [faces.bold, hankenGrotesk, 101, ['Roboto-Bold']],
  ['Druk-Bold', anton, 84, ['Arial-BoldMT', 'LiberationSans-Bold']],
  ['Druk-Bold', anton, 90, ['Roboto-Bold']],
  [
    'Druk-Bold',
    anton,
    101,
    ['RobotoCondensed-Bold', 'ArialNarrow-Bold', 'LiberationSansNarrow-Bold'],
  ],
]

/**
 * Until a font has loaded, browsers hide its text, and after three seconds they take a serif font. These rules declare
 * system fonts under the same names, so that no line breaks elsewhere in the meantime. A browser looks for them only if
 * it has to render a text before its font has loaded.
 */
export const standInRules = standIns
  .map(
    ([family, [ascent, descent], scale, systemFonts]) => `@font-face {
      font-family: "${family}";
      src: ${systemFonts.map((name) => `local("${name}")`).join()};
      size-adjust: ${scale}%;
      ascent-override: ${(100 * ascent) / scale}%;
      descent-override: ${(100 * descent) / scale}%;
      line-gap-override: 0%;
    }`,
  )
  .join('\n')
