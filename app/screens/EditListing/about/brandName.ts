import { localized } from 'app/i18n/localized'
import type { RootState } from 'app/session/rootState'

const SHORTEST = 2
const LONGEST = 80

/** Signs such as "©" and "™" are emoji only when a text asks for their picture. */
export const EMOJI_PATTERN = /\p{Emoji_Presentation}|\p{Emoji}\uFE0F/u

export enum BrandNameValidity {
  VALID = 'valid',
  INVALID_LENGTH = 'length',
  INVALID_CHAR = 'char',
}

/** A space needs no brand name. */
function checkBrandName(name = '') {
  if (!name) return BrandNameValidity.VALID
  if (name.length < SHORTEST || name.length > LONGEST) return BrandNameValidity.INVALID_LENGTH
  return EMOJI_PATTERN.test(name) ? BrandNameValidity.INVALID_CHAR : BrandNameValidity.VALID
}

const errorKeys = {
  [BrandNameValidity.INVALID_LENGTH]: 'screens.edit_listing.about.brand.length_error',
  [BrandNameValidity.INVALID_CHAR]: 'screens.edit_listing.about.brand.emoji_error',
}

export const selectEditListingBrandName = (state: RootState) =>
  state.editListing.about.title.brandName

export const selectisEditListingBrandNameValid = (state: RootState) =>
  checkBrandName(selectEditListingBrandName(state)) === BrandNameValidity.VALID

export function selectEditListingBrandNameValidityError(state: RootState) {
  const validity = checkBrandName(selectEditListingBrandName(state))
  return validity === BrandNameValidity.VALID ? '' : localized(errorKeys[validity])
}
