import { onSquare } from './defineIcon'
import { namedPaths } from './namedPaths'

export const NewHiddenIcon = onSquare(namedPaths.NewHiddenIcon)
