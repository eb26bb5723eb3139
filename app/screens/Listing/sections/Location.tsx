/*
 * Shows a heading, a note about the address and a static map with a marker. Nothing at all is
 * rendered, heading included, unless both coordinates are known.
 */
import { StyleSheet, Text, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { MapMarker, MapView } from 'app/platform/map/mapView'
import { legacyTheme } from 'app/theme/legacyTheme'
import { radiusTokens } from 'app/theme/radiusTokens'
import { SectionHeading } from './SectionHeading'
import { sectionStyles } from './sectionStyles'

const { locationMarker } = legacyTheme

type Props = { latitude?: number | null; longitude?: number | null }

/** The approximate location of the space. */
export function Location({ latitude = null, longitude = null }: Props) {
  // The defaults turn undefined into null, so one comparison covers both kinds of missing value.
  // Zero is a valid coordinate and passes.
  if (latitude === null || longitude === null) return null
  // The region and the marker share the same coordinates, which keeps the marker in the middle.
  // The deltas are whole spans: at latitude 40, a delta of 0.015 asks for about 39.9925 to
  // 40.0075.
  return (
    <>
      <SectionHeading testID={resolveTestID(testIDs.screens.listing.locationSectionTitle)}>
        {localized('screens.listing.location.title')}
      </SectionHeading>
      <Text style={[sectionStyles.text, styles.note]}>
        {localized('screens.listing.location.address_shown_after_booking')}
      </Text>
      <MapView
        isStatic
        initialRegion={{ latitude, longitude, latitudeDelta: 0.015, longitudeDelta: 0.0121 }}
        style={styles.map}
        testID={resolveTestID(testIDs.components.mapContainer)}
      >
        <MapMarker coordinate={{ latitude, longitude }}>
          <View style={locationMarker.outerCircle}>
            <View style={locationMarker.innerCircle} />
          </View>
        </MapMarker>
      </MapView>
    </>
  )
}

const styles = StyleSheet.create({
  note: { marginTop: 8, marginBottom: 16 },
  map: { height: 202, borderRadius: radiusTokens.rounded6 },
})
