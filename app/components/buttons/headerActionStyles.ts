/*
 * Supplies the text style of a header's save action as a function, because its colour depends on
 * the disabled state.
 */
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

const { corvantiaTypography } = legacyTheme

export const headerActionStyles = {
  /** The text of a header's save action. */
  saveActionTextEditSpaceSettings: (isDisabled: boolean) => ({
    ...corvantiaTypography.Medium,
    color: isDisabled ? colorTokens.gray600 : colorTokens.purple600,
  }),
}
