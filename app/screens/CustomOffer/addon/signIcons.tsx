import { Text } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

const { corvantiaTypography } = legacyTheme
const style = { ...corvantiaTypography.Regular, color: colorTokens.gray600 }

const signIcon = (sign: string) =>
  function Sign() {
    return <Text style={style}>{sign}</Text>
  }

/** Signs that stand in a field where others have an icon. */
export const signIcons: Partial<Record<string, () => React.ReactNode>> = {
  '%': signIcon('%'),
  $: signIcon('$'),
  '£': signIcon('£'),
  '€': signIcon('€'),
}
