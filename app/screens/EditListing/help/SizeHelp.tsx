import { Image, StyleSheet } from 'react-native'
import { appImages } from 'app/components/images/appImages'
import { selectActiveSpaceUnitsOfMeasurement } from 'app/screens/EditListing/editListingSelectors'
import { ScreenTitleSection } from 'app/screens/EditListing/editor/ScreenTitleSection'
import { SettingsScreenSection } from 'app/screens/EditListing/editor/SettingsScreenSection'
import { useAppSelector } from 'app/session/useAppSelector'
import { helpText } from './helpParts'

export function SizeHelp() {
  const units = useAppSelector(selectActiveSpaceUnitsOfMeasurement)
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
