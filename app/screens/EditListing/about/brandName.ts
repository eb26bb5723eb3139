const MIN_LENGTH = 2
const MAX_LENGTH = 80

/** Characters such as "©" and "™" are emoji only if a variation selector (U+FE0F) follows them. */
const EMOJI_PATTERN = /\p{Emoji_Presentation}|\p{Emoji}\uFE0F/u

/** The brand name is optional. */
export function validateBrandName(name: string) {
  if (!name) return ''
  if (name.length < MIN_LENGTH || name.length > MAX_LENGTH) return 'about.brand.length_error'
  return EMOJI_PATTERN.test(name) ? 'about.brand.emoji_error' : ''
}
