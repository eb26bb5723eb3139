import { StyleSheet, View } from 'react-native'
import { MapMarker, MapView } from 'app/platform/map/mapView'
import { PriceMapPin } from 'app/screens/ListingMap/PriceMapPin'
import { locationMarker } from 'app/theme/legacyTheme'
import { Example } from './Example'

const city = { latitude: 37.7749, longitude: -122.4194 }
const nothing = () => {}

export const MapSection = () => (
  <>
    <Example name="A map with pins: plain, instant, saved, selected">
      <MapView
        initialRegion={{ ...city, latitudeDelta: 0.08, longitudeDelta: 0.08 }}
        style={styles.map}
      >
        {[0, 1, 2, 3].map((at) => (
          <PriceMapPin
            key={at}
            id={String(at)}
            title="Daylight studio"
            isTotal={false}
            latitude={city.latitude + 0.02 - 0.013 * at}
            longitude={city.longitude - 0.02 + 0.008 * at}
            hourlyPrice={80 + 70.2 * at}
            priceCurrency="USD"
            showInstantBook={at === 1 || at === 3}
            showFavorited={at >= 2}
            isSelected={at === 3}
            onPinPress={nothing}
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
