import { grid, defineSquareIcon } from './defineIcon'
import { namedPaths } from './namedPaths'

/** Marks a text that guests do not see yet. */
export const NewHiddenIcon = defineSquareIcon(namedPaths.NewHiddenIcon, {
  ...grid(24),
  width: 20,
  height: 20,
})
