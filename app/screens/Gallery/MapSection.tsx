/*
 * Draws two example maps around one city centre. The first holds four price pins that between them
 * cover the plain, instant, saved and selected looks, and the second is static, with a single
 * round marker. No state is kept, so the pins' press handler does nothing.
 */
import { StyleSheet, View } from 'react-native'
import { MapMarker, MapView } from 'app/platform/map/mapView'
import { PriceMapPin } from 'app/screens/ListingMap/PriceMapPin'
import { locationMarker } from 'app/theme/legacyTheme'
import { Example } from './Example'

const city = { latitude: 37.7749, longitude: -122.4194 }
const noop = () => {}

/**
 * The index moves the pins south-east and raises the price by 70.2 a step. Pin 0 lies at 37.7949,
 * -122.4394 and costs 80; pin 3 lies at 37.7559, -122.4154, costs 290.6 and is instant, saved and
 * selected at once. Deltas of 0.08 reach 0.04 to either side of the centre, so the four pins start
 * in view.
 */
export const MapSection = () => (
  <>
    <Example name="A map with pins: plain, instant, saved, selected">
      <MapView
        initialRegion={{ ...city, latitudeDelta: 0.08, longitudeDelta: 0.08 }}
        style={styles.map}
      >
        {[0, 1, 2, 3].map((index) => (
          <PriceMapPin
            key={index}
            id={String(index)}
            title="Daylight studio"
            isTotal={false}
            latitude={city.latitude + 0.02 - 0.013 * index}
            longitude={city.longitude - 0.02 + 0.008 * index}
            hourlyPrice={80 + 70.2 * index}
            priceCurrency="USD"
            showInstantBook={index === 1 || index === 3}
            showFavorited={index >= 2}
            isSelected={index === 3}
            onPinPress={noop}
          />
        ))}
      </MapView>
    </Example>
    <Example name="A still map">
      <MapView
        isStatic
        initialRegion={{ ...city, latitudeDelta: 0.015, longitudeDelta: 0.0121 }}
        style={styles.still}
      >
        <MapMarker coordinate={city}>
          <View style={locationMarker.outerCircle}>
            <View style={locationMarker.innerCircle} />
          </View>
        </MapMarker>
      </MapView>
    </Example>
  </>
)

const styles = StyleSheet.create({
  map: { height: 420 },
  still: { height: 202 },
})
