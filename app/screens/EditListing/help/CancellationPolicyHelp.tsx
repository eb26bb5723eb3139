import { useNavigation } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import { StyleSheet, Text } from 'react-native'
import { ScreenTitleSection } from 'app/screens/EditListing/editor/ScreenTitleSection'
import { legacyTheme } from 'app/theme/legacyTheme'
import { helpText } from './helpParts'

export function CancellationPolicyHelp() {
  const navigation = useNavigation()
  // Hides the title "Help": this page explains a rule, not how to fill in a field.
  useLayoutEffect(() => navigation.setOptions({ headerTitle: () => null }), [navigation])
  return (
    <>
      <ScreenTitleSection
        title={helpText('rules.cancellation_policy.title')}
        containerStyle={styles.title}
      />
      <Text style={legacyTheme.corvantiaTypography.Regular}>
        {helpText('rules.cancellation_policy.description')}
      </Text>
    </>
  )
}

const styles = StyleSheet.create({ title: { marginBottom: 30 } })
