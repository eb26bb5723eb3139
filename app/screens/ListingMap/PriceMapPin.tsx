/*
 * Draws one listing's price as a pill inside a map marker, with optional icons for instant booking
 * and saved listings. The price is formatted once, and that string is drawn, spoken to screen
 * readers and built into the marker's `appearance`, which therefore changes whenever the price
 * text, the selection or an icon does. The selection also picks the colours and lifts the pin
 * above its neighbours. A press hands the listing's id back to the parent.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { localizedCurrencyNative } from 'app/i18n/currency'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { FavoriteIcon, InstantBookingIcon } from 'app/icons/namedIcons'
import { MapMarker } from 'app/platform/map/mapView'
import { FadingText, FadingView } from 'app/platform/views/fading'
import { usePriceMapPinStyles } from './usePriceMapPinStyles'

type Props = {
  id: string
  /** The listing's title, for screen readers. */
  title: string
  /**
   * Changes only the spoken phrase, total or per hour. The text on the pin is the same either way.
   */
  isTotal: boolean
  hourlyPrice: number
  priceCurrency: string
  showInstantBook: boolean
  showFavorited: boolean
  latitude: number
  longitude: number
  /** The point of the pin that marks the place, from 0 to 1 (`getPinAnchor`). */
  anchorX?: number
  anchorY?: number
  isSelected: boolean
  /**
   * Should keep its identity between the parent's renders: `memo` compares props shallowly, so a
   * new function would re-render the pin.
   */
  onPinPress: (id: string) => void
}

/** A listing's price on the map. Memoised: it re-renders only if the pin itself changes. */
export const PriceMapPin = memo(function PriceMapPin({
  id,
  title,
  isTotal,
  hourlyPrice,
  priceCurrency,
  showInstantBook,
  showFavorited,
  latitude,
  longitude,
  anchorX = 0.5,
  anchorY = 0.5,
  isSelected,
  onPinPress,
}: Props) {
  const locale = useUserLocale()
  const { containerStyle, textStyle, instantBookingIconColor, favoriteIconColor } =
    usePriceMapPinStyles(isSelected)
  // Rounded up to a whole amount before formatting, so 42.1 is shown as 43.
  const label = localizedCurrencyNative(Math.ceil(hourlyPrice), priceCurrency, locale, true)

  return (
    <MapMarker
      coordinate={{ latitude, longitude }}
      anchor={{ x: anchorX, y: anchorY }}
      zIndex={isSelected ? 1000 : 0}
      label={[
        localizedWithArgs(isTotal ? 'spoken.price_in_total' : 'spoken.price_an_hour', label, title),
        ...(showInstantBook ? [localized('components.list_item.label.instant_book')] : []),
        ...(showFavorited ? [localized('spoken.saved')] : []),
      ].join(', ')}
      appearance={[label, isSelected, showInstantBook, showFavorited].join()}
      onPress={() => onPinPress(id)}
    >
      <View style={styles.touchArea}>
        <FadingView style={containerStyle}>
          {showInstantBook && (
            <InstantBookingIcon width={16} height={16} color={instantBookingIconColor} />
          )}
          <FadingText numberOfLines={1} style={textStyle}>
            {label}
          </FadingText>
          {showFavorited && <FavoriteIcon width={16} height={16} color={favoriteIconColor} />}
        </FadingView>
      </View>
    </MapMarker>
  )
})

// Makes the touch area higher than the pill.
const styles = StyleSheet.create({ touchArea: { paddingVertical: 7 } })
