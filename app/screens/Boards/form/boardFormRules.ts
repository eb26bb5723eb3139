/*
 * Limits the texts of the board form. The name is measured after trimming, so three spaces count
 * as empty and 35 characters still pass. The description is measured untrimmed.
 */
import { localized } from 'app/i18n/localized'

const MIN_NAME = 2
const MAX_NAME = 35
const MAX_DESCRIPTION = 129

/** Shows no error until the user has entered a name. */
export function getBoardNameError(name?: string) {
  const error = 'screens.create_board.input.name.error'
  if (name === undefined) return ''
  const { length } = name.trim()
  if (!length) return localized(`${error}.empty`)
  if (length < MIN_NAME) return localized(`${error}.minimum_characters`)
  return length > MAX_NAME ? localized(`${error}.maximum_characters`) : ''
}

export const isDescriptionValid = ({ length }: string) => length <= MAX_DESCRIPTION
