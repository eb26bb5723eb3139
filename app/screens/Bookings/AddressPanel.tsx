/*
 * Renders an address with a link to the directions and a small still map beside it. The link and
 * the map share one handler, which passes the address text and not the coordinates. The
 * coordinates serve only the picture, so directions work without them. The surrounding panel can
 * be left out when the parent already provides one.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { LocationIcon } from 'app/icons/namedIcons'
import { windowSize } from 'app/platform/device/windowSize'
import { MapMarker, MapView } from 'app/platform/map/mapView'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import { ConditionalWrapper, Panel } from './panels/Panel'

const ids = testIDs.screens.bookingAddressPanel
/**
 * Used for the pressable frame and for the map inside it, which have to stay the same size.
 */
const MAP_SIDE = 80
/**
 * In degrees. One degree of latitude is about 111 km, so the map shows roughly 220 m from top to
 * bottom.
 */
const LATITUDE_SPAN = 0.002

type Props = {
  /**
   * Without it the link and the map are still rendered, but pressing them does nothing.
   */
  getDirections?: (address: string) => unknown
  fullAddress: string
  /**
   * 0 counts as unknown, and so does a missing value. Unless both coordinates are known, the map
   * is replaced by a grey square that still opens the directions.
   */
  latitude?: number
  longitude?: number
  hidePanel?: boolean
  hideMap?: boolean
  /** Also hides the map. */
  hideDirections?: boolean
}

/** The address of a space. The link and the map both open the directions. */
export function AddressPanel({
  getDirections,
  fullAddress,
  latitude = 0,
  longitude = 0,
  hidePanel = false,
  hideMap = false,
  hideDirections = false,
}: Props) {
  // The return value isn't used, so a caller has to handle its own errors.
  const openDirections = () => getDirections?.(fullAddress)
  return (
    <ConditionalWrapper condition={!hidePanel} Wrapper={Panel}>
      <View style={styles.row}>
        <LocationIcon color={colorTokens.gray900} />
        <View style={styles.column}>
          <Text style={typography.body2Long} testID={resolveTestID(ids.addressLabel)}>
            {fullAddress}
          </Text>
          {!hideDirections && (
            <LinkButton
              onPress={openDirections}
              containerStyle={styles.link}
              testID={resolveTestID(ids.getDirectionsButton)}
            >
              {localized('booking_details.address_panel.get_directions')}
            </LinkButton>
          )}
        </View>
        {!hideMap && !hideDirections && (
          <Pressable
            // Hidden from screen readers and the keyboard, because the link does the same.
            aria-hidden
            tabIndex={-1}
            onPress={openDirections}
            style={({ pressed }) => [styles.map, pressed && styles.pressed]}
          >
            {!!latitude && !!longitude && (
              <View style={styles.picture}>
                <SmallMap latitude={latitude} longitude={longitude} />
              </View>
            )}
          </Pressable>
        )}
      </View>
    </ConditionalWrapper>
  )
}

/**
 * Kept separate so that a map is mounted only when there are coordinates to show.
 */
function SmallMap({ latitude, longitude }: { latitude: number; longitude: number }) {
  // Scaled by the shape of the window: at 400 by 800 the span is 0.002 × 0.5 = 0.001 degrees.
  const longitudeDelta = LATITUDE_SPAN * (windowSize.width / windowSize.height)
  return (
    <MapView
      // `initialRegion` is only read on mount: another place needs a new map.
      key={`${latitude},${longitude}`}
      isStatic
      isThumbnail
      initialRegion={{ latitude, longitude, latitudeDelta: LATITUDE_SPAN, longitudeDelta }}
      style={styles.picture}
    >
      <MapMarker coordinate={{ latitude, longitude }}>
        <View style={legacyTheme.locationMarker.outerCircle}>
          <View style={legacyTheme.locationMarker.innerCircle} />
        </View>
      </MapMarker>
    </MapView>
  )
}

/**
 * `overflow` clips the map to the rounded corners. `pointerEvents: 'none'` on the picture lets
 * touches through to the Pressable, as the map view could otherwise take them. The grey background
 * is what remains visible without coordinates.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 16 },
  column: { flex: 1 },
  link: { alignSelf: 'flex-start', marginTop: 4 },
  map: {
    width: MAP_SIDE,
    height: MAP_SIDE,
    borderRadius: radiusTokens.rounded6,
    backgroundColor: colorTokens.gray200,
    overflow: 'hidden',
  },
  pressed: { opacity: opacityTokens.active },
  picture: { width: MAP_SIDE, height: MAP_SIDE, pointerEvents: 'none' },
})
