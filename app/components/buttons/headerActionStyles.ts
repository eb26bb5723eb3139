import { legacyTheme } from 'app/theme/legacyTheme'

const { colors, corvantiaTypography } = legacyTheme

export const headerActionStyles = {
  /** The text of a header's save action. */
  saveActionTextEditSpaceSettings: (isDisabled: boolean) => ({
    ...corvantiaTypography.Medium,
    color: isDisabled ? colors.gray600 : colors.brandPrimary,
  }),
}
