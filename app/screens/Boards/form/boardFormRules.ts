import { localized } from 'app/i18n/localized'

const SHORTEST_NAME = 2
const LONGEST_NAME = 35
const LONGEST_DESCRIPTION = 129

/** Nothing is wrong with a name before one was typed. */
export function getBoardNameError(name?: string) {
  const error = 'screens.create_board.input.name.error'
  if (name === undefined) return ''
  const { length } = name.trim()
  if (!length) return localized(`${error}.empty`)
  if (length < SHORTEST_NAME) return localized(`${error}.minimum_characters`)
  return length > LONGEST_NAME ? localized(`${error}.maximum_characters`) : ''
}

export const isDescriptionValid = ({ length }: string) => length <= LONGEST_DESCRIPTION
