import { grid, defineSquareIcon } from './defineIcon'

/** Marks a text that guests do not see yet. */
export const NewHiddenIcon = defineSquareIcon('NewHiddenIcon', {
  ...grid(24),
  width: 20,
  height: 20,
})
