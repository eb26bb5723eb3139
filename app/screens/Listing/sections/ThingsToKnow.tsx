/*
 * Stacks the sections about the host, the rules and the cleaning, and leaves out the policy and
 * the hours if the listing has none. The listing goes down to most sections whole, while the login
 * state is read from the store here and handed to the host section.
 */
import { StyleSheet, View } from 'react-native'
import { Divider } from 'app/components/layout/Divider'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { CleaningCategories } from './CleaningCategories'
import { EnhancedCovidCleaning } from './EnhancedCovidCleaning'
import { Host } from './Host'
import { ListingCancellationPolicy } from './ListingCancellationPolicy'
import { OperatingHours } from './OperatingHours'

/** The host, the cancellation policy, the operating hours and the cleaning measures. */
export function ThingsToKnow(props: {
  listing: ListingDetails
  /**
   * Handed on uncalled, so the answer is worked out when it is asked for.
   */
  isMessagingHostAllowed: () => boolean
}) {
  const { listing, isMessagingHostAllowed } = props
  const isLoggedIn = useAppSelector(selectIsAuthorized)
  const { cancellation_policy, operatingHours, cleaning_info } = listing
  // Each optional section brings the divider below it. If the policy is missing, its divider goes
  // too, and two lines don't end up next to each other.
  return (
    <>
      <Host
        listing={listing}
        isLoggedIn={isLoggedIn}
        isMessagingHostAllowed={isMessagingHostAllowed}
      />
      <Divider variant="medium" />
      {!!cancellation_policy && (
        <>
          <ListingCancellationPolicy listing={listing} />
          <Divider variant="medium" />
        </>
      )}
      {!!operatingHours && (
        <>
          <OperatingHours operatingHours={operatingHours} />
          <Divider variant="medium" />
        </>
      )}
      <EnhancedCovidCleaning
        cleaningInfoDescription={cleaning_info?.description}
        hasEnhancedCleaning={cleaning_info?.has_enhanced_cleaning === true}
      />
      <View style={styles.gap} />
      <CleaningCategories listing={listing} />
    </>
  )
}

const styles = StyleSheet.create({ gap: { height: 32 } })
