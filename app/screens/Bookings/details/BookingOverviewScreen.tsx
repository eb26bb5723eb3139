import { ScrollView, StyleSheet, View } from 'react-native'
import { ScreenKeys } from 'app/analytics/screenKeys'
import { OutlinedButton } from 'app/components/buttons/OutlinedButton'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { ScreenLoader } from 'app/components/layout/ScreenLoader'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { NotFound } from 'app/components/text/NotFound'
import { localized } from 'app/i18n/localized'
import { GoBack } from 'app/navigation/navigationService'
import { AddressPanel } from 'app/screens/Bookings/AddressPanel'
import { AlertPill } from 'app/screens/Bookings/AlertPill'
import { AvatarPanel } from 'app/screens/Bookings/AvatarPanel'
import { DateTimePanel } from 'app/screens/Bookings/DateTimePanel'
import { HeroPicture } from 'app/screens/Bookings/panels/HeroPicture'
import { HostRulesButton } from 'app/screens/Bookings/panels/HostRulesButton'
import { ArrivalPanel, WifiInstructions } from 'app/screens/Bookings/panels/InstructionPanels'
import { ParkingPanel } from 'app/screens/Bookings/panels/ParkingPanel'
import { TitleLink } from 'app/screens/Bookings/panels/TitleLink'
import { useHeroHeader } from 'app/screens/Bookings/panels/useHeroHeader'
import { HeroAnimatedHeader } from 'app/screens/Listing/HeroAnimatedHeader'
import { ListingFailure } from 'app/screens/Listing/ListingFailure'
import { colorTokens } from 'app/theme/colorTokens'
import { useBookingOverview } from './useBookingOverview'

const ids = testIDs.screens.bookDetails

/** The details of a booking, for its guest or its host. */
export function BookingOverviewScreen() {
  const { headerProps, scrollProps } = useHeroHeader()
  const booking = useBookingOverview()
  const { listing, hasFailed, load, isHost, other, space, isCalledOff } = booking

  if (booking.isNotFound) {
    return (
      <ScreenContainer edges={['bottom']}>
        <HeroAnimatedHeader
          goBackToPreviousScreen={GoBack}
          backgroundColor={colorTokens.baseWhite}
        />
        <NotFound message={localized('manage_booking.gone')} goBack={GoBack} />
      </ScreenContainer>
    )
  }
  if (!listing) {
    return hasFailed ? (
      <ListingFailure isNotFound={false} isRetrying={false} retry={load} goBack={GoBack} />
    ) : (
      <ScreenLoader goBack={GoBack} />
    )
  }

  const side = isHost ? 'guest' : 'host'
  return (
    <ScreenContainer edges={['bottom']}>
      <HeroAnimatedHeader {...headerProps} goBackToPreviousScreen={GoBack} />
      <ScrollView {...scrollProps}>
        <HeroPicture imageId={listing.cover_img_id} />
        <View style={styles.column}>
          <AlertPill state={booking.state} side={booking.side} />
          <TitleLink listingId={listing.listing_id} from={ScreenKeys.BookDetailsScreen}>
            {listing.title ?? ''}
          </TitleLink>
          <View style={styles.times}>
            <DateTimePanel
              schedule={booking.schedule}
              timezone={booking.timeZoneName}
              addToCalendar={booking.addEventToCalendar}
              hideAddCalendar={isCalledOff}
            />
          </View>
          <AvatarPanel
            imgId={other?.avatar_id}
            name={other?.name?.first}
            subheading={[other?.organization, other?.profession].filter(Boolean).join('\n')}
            notes={localized(`event_details.title.your_${side}`)}
          />
          <PrimaryButton
            onPress={booking.onMessagePress}
            containerStyle={styles.message}
            testID={resolveTestID(isHost ? ids.messageGuestButton : ids.messageHostButton)}
          >
            {localized(`event_details.button.messaage_${side}`)}
          </PrimaryButton>
          <AddressPanel
            fullAddress={booking.address}
            latitude={space?.latitude}
            longitude={space?.longitude}
            getDirections={booking.getDirections}
            hideDirections={isCalledOff}
          />
          {!isCalledOff && (
            <>
              {listing.parking_info?.is_available && (
                <ParkingPanel parkingInfo={listing.parking_info} />
              )}
              <ArrivalPanel arrivalInstruction={space?.getting_there} />
              <WifiInstructions wifiInstructions={space?.wifi_instructions} />
            </>
          )}
          <HostRulesButton selectedRulesScreen={booking.onRulesPress} />
          <OutlinedButton
            onPress={booking.onManagePress}
            containerStyle={styles.manage}
            testID={resolveTestID(ids.manageBooking)}
          >
            {localized('event_details.button.manage_booking')}
          </OutlinedButton>
          <OutlinedButton onPress={booking.onSupportPress}>
            {localized('event_details.button.contact_support')}
          </OutlinedButton>
        </View>
      </ScrollView>
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  column: { padding: 16, paddingBottom: 32 },
  times: { marginBottom: 20 },
  message: { marginBottom: 16 },
  manage: { marginBottom: 8 },
})
