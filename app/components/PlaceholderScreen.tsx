/*
 * Shows the name of the current route as a heading, with a button that leaves the screen. The text
 * comes from the route itself, so the component can be registered under several route names
 * without props.
 */
import { useNavigation, useRoute } from '@react-navigation/native'
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { localized } from 'app/i18n/localized'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'

/** "HostCalendarScreen" reads "Host calendar". */
function readable(routeName: string) {
  // The suffix goes first, while its capital still matches, and the split needs the capitals too,
  // so lower-casing comes last: "HostCalendar", "Host Calendar", "host calendar". One suffix is
  // removed, so "HomeStackScreen" ends as "home stack".
  const words = routeName
    .replace(/(Screen|Stack)$/, '')
    .replace(/([a-z])([A-Z])/g, '$1 $2')
    .toLowerCase()
  return words.charAt(0).toUpperCase() + words.slice(1)
}

/** Stands where a screen is still missing. */
export function PlaceholderScreen() {
  const navigation = useNavigation()
  const route = useRoute()
  // Without a previous screen `canGoBack` is false and the button is left out, since `goBack`
  // would have nowhere to go.
  return (
    <View style={styles.screen}>
      <Text role="heading" aria-level={1} style={styles.title}>
        {readable(route.name)}
      </Text>
      {navigation.canGoBack() && (
        <TouchableOpacity
          role="button"
          activeOpacity={opacityTokens.active}
          style={styles.button}
          onPress={() => navigation.goBack()}
        >
          <Text style={styles.buttonText}>{localized('common.actions.close')}</Text>
        </TouchableOpacity>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 24,
    backgroundColor: colorTokens.baseWhite,
  },
  title: { ...typography.headline3M, textAlign: 'center' },
  button: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 32,
    borderWidth: 1,
    borderColor: colorTokens.gray400,
    borderRadius: radiusTokens.rounded6,
  },
  buttonText: typography.body2M,
})
