const SHORTEST = 2
const LONGEST = 80

/** Signs such as "©" and "™" are emoji only when a text asks for their picture. */
const EMOJI_PATTERN = /\p{Emoji_Presentation}|\p{Emoji}\uFE0F/u

/** A space needs no brand name. */
export function validateBrandName(name: string) {
  if (!name) return ''
  if (name.length < SHORTEST || name.length > LONGEST) return 'about.brand.length_error'
  return EMOJI_PATTERN.test(name) ? 'about.brand.emoji_error' : ''
}
