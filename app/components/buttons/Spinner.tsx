/*
 * Centres the platform's activity indicator in a view and gives it a spoken label, since it has no
 * text of its own.
 */
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

type Props = {
  /**
   * Purple unless given; an explicit `undefined`, as `PrimaryButton` may pass on, also gives the
   * default.
   */
  color?: string
  /**
   * Styles the surrounding view, not the indicator, whose size is fixed by the theme.
   */
  style?: StyleProp<ViewStyle>
}

/** The small loading indicator, for a row, a list's header or a `PrimaryButton`. */
export function Spinner({ color = colorTokens.purple600, style }: Props) {
  return (
    <View style={[styles.container, style]} testID={resolveTestID(testIDs.assets.loaderSpinner)}>
      <ActivityIndicator
        aria-label={localized('spoken.loading')}
        size={legacyTheme.loaderSize.small}
        color={color}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center' },
})
