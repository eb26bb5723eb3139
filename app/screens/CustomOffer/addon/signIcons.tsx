import { Text } from 'react-native'
import { legacyTheme } from 'app/theme/legacyTheme'

const { colors, corvantiaTypography } = legacyTheme
const style = { ...corvantiaTypography.Regular, color: colors.gray600 }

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
