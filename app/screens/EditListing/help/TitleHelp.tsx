import { StyleSheet } from 'react-native'
import { BulletList } from 'app/components/text/BulletList'
import { ThemedMessage } from 'app/components/text/ThemedMessage'
import { ScreenTitleSection } from 'app/screens/EditListing/editor/ScreenTitleSection'
import { SettingsScreenSection } from 'app/screens/EditListing/editor/SettingsScreenSection'
import { helpText, LabelledExample } from './helpParts'

const texts = 'about.title.text'

const titles = [
  ['location_of_space', 'urban'],
  ['type_of_space', 'loft'],
  ['unique_adjectives', 'industrial'],
] as const

export const TitleHelp = () => (
  <>
    <ScreenTitleSection title={helpText('about.title.title')} />
    <SettingsScreenSection title={helpText('about.title.label')}>
      {titles.map(([label, example]) => (
        <BulletList
          key={label}
          isLongVariant
          text={<LabelledExample label={`${texts}.${label}`} example={`${texts}.${example}`} />}
        />
      ))}
    </SettingsScreenSection>
    <ThemedMessage variant="info" containerStyle={styles.example}>
      <LabelledExample label={`${texts}.example`} example={`${texts}.downtown`} />
    </ThemedMessage>
  </>
)

const styles = StyleSheet.create({ example: { width: '100%', marginTop: 5 } })
