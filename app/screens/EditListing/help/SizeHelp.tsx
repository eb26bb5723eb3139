import { useRoute, type RouteProp } from '@react-navigation/native'
import { Image, StyleSheet } from 'react-native'
import { appImages } from 'app/components/images/appImages'
import type { EditListingParams } from 'app/screens/EditListing/editListingParams'
import { ScreenTitleSection } from 'app/screens/EditListing/editor/ScreenTitleSection'
import { SettingsScreenSection } from 'app/screens/EditListing/editor/SettingsScreenSection'
import { helpText } from './helpParts'

export function SizeHelp() {
  const { units = 'sqft' } =
    useRoute<RouteProp<EditListingParams, 'EditListingSettingsHelp'>>().params
  return (
    <>
      <ScreenTitleSection title={helpText('about.size.title')} />
      <SettingsScreenSection
        title={helpText('about.size.label')}
        subtitle={helpText(`about.size.description.${units}`)}
        containerStyle={styles.section}
      />
      <Image aria-hidden source={appImages.helpSize} resizeMode="contain" style={styles.picture} />
    </>
  )
}

const styles = StyleSheet.create({
  section: { marginBottom: 26 },
  picture: { width: 280, height: 210, alignSelf: 'center' },
})
