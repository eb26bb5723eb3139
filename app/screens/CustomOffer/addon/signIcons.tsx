import { Text } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

const { corvantiaTypography } = legacyTheme
const style = { ...corvantiaTypography.Regular, color: colorTokens.gray600 }

const signIcon = (sign: string) =>
  function Sign() {
    return <Text style={style}>{sign}</Text>
  }

/** Currency and percent signs, for the place of a field's icon. */
export const signIcons: Partial<Record<string, () => React.ReactNode>> = {
  '%': signIcon('%'),
  $: signIcon('$'),
  '£': signIcon('£'),
  '€': signIcon('€'),
}
