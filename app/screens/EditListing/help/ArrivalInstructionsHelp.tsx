import { StyleSheet, Text } from 'react-native'
import { ScreenTitleSection } from 'app/screens/EditListing/editor/ScreenTitleSection'
import { SettingsScreenSection } from 'app/screens/EditListing/editor/SettingsScreenSection'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { Bullets, helpText } from './helpParts'

const texts = 'info_for_guests.arrival_instructions'

export const ArrivalInstructionsHelp = () => (
  <>
    <ScreenTitleSection title={helpText(`${texts}.title`)} />
    <SettingsScreenSection
      title={helpText(`${texts}.label.try_to_include`)}
      containerStyle={styles.section}
    >
      <Bullets items={[`${texts}.directions`, `${texts}.building`, `${texts}.stair`]} />
    </SettingsScreenSection>
    <SettingsScreenSection title={helpText(`${texts}.label.example`)} />
    <Text style={styles.example}>{helpText(`${texts}.description.example`)}</Text>
  </>
)

const styles = StyleSheet.create({
  section: { marginBottom: 8 },
  example: {
    ...legacyTheme.corvantiaTypography.Regular,
    color: colorTokens.gray600,
    marginTop: 16,
  },
})
