/*
 * Renders the heading of a listing, its address and a wrapping row of facts: rating, guests,
 * minimum hours and area. An experiment switches the look, putting the venue's name first, making
 * the address a search link and using filled icons. Either that experiment or a total price turns
 * the row of facts into two columns. Each fact is left out when its number is missing or zero.
 */
import { StyleSheet, Text, View } from 'react-native'
import { useListingUXRefreshExperiment } from 'app/analytics/useExperimentValues'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localizedWithArgs } from 'app/i18n/localized'
import { localizedCount } from 'app/i18n/localizedCount'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { Icon } from 'app/icons/Icon'
import { ClockIcon, LocationIcon, PeopleIcon, SquareFootIcon } from 'app/icons/namedIcons'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { UseType } from 'app/records/listings/useTypes'
import { RatingShort } from 'app/screens/ListingCards/RatingShort'
import {
  localizeUnitsOfMeasurementsOnListing,
  useListingAddress,
} from 'app/services/listings/listingTexts'
import { selectEnvCountriesConfig } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { typography } from 'app/theme/typography'
import { ListingTitleItem } from './ListingTitleItem'
import { LocationSearchLink } from './LocationSearchLink'

const ids = testIDs.screens.listing

/**
 * These give the filled icons the same shape as the named ones, a component to pass as Icon.
 * Defined outside the component, they keep their identity between renders, so React doesn't
 * remount them.
 */
const AccountFilled = () => <Icon name="AccountFilled20" />
const TimeFilled = () => <Icon name="TimeFilled20" />
const SquareFootFilled = () => <Icon name="SquareFootFilled20" />

type Props = {
  item: ListingDetails
  /** Also shows the rating here: beside a total price the bottom sheet has no room for it. */
  showTotal: boolean
  /**
   * Handed to the rating, so it has an effect here only while showTotal is on.
   */
  scrollToReviews: () => void
}

/** The name, address and size of the space. */
export function ListingTitle({ item, showTotal, scrollToReviews }: Props) {
  const { displayUXRefresh } = useListingUXRefreshExperiment()
  const locale = useUserLocale()
  const countries = useAppSelector(selectEnvCountriesConfig)
  // The old look shows the whole address, the new one passes its two parts on to the search link.
  const { neighborhood, address, nonNeighborhoodAddress } = useListingAddress(item)
  // The zero defaults make the comparisons below work for missing numbers. A space with sqm 45 and
  // no sqft still shows its area, as one positive value is enough.
  const { sqft = 0, sqm = 0, number_guests, minimum_duration = 0, venue_name, title = '' } = item

  // Falsy when the experiment is off or the venue has no name. The heading then falls back to the
  // title and the second line is dropped, so the title isn't shown twice.
  const venue = displayUXRefresh && venue_name
  // Undefined while the settings aren't there or the country isn't listed in them; the text
  // function gets it as it is.
  const unitsArea = countries?.[item.country]?.units_of_measurement?.area
  // With the rating, the facts don't fit on one line.
  const isInColumns = displayUXRefresh || showTotal
  // Spread into each ListingTitleItem below, while the rating gets its half width from a style of
  // its own.
  const fact = { isHalf: isInColumns }

  return (
    <View>
      <Text
        role="heading"
        aria-level={1}
        numberOfLines={2}
        style={displayUXRefresh ? typography.headline3M : typography.headline3B}
        testID={resolveTestID(ids.titleLabel)}
      >
        {venue || title}
      </Text>
      {!!venue && (
        <Text numberOfLines={1} style={styles.subtitle} testID={resolveTestID(ids.titleLabel)}>
          {title}
        </Text>
      )}
      <View style={styles.address}>
        {displayUXRefresh ? (
          <LocationSearchLink
            neighborhood={neighborhood}
            nonNeighborhoodAddress={nonNeighborhoodAddress}
            listingActivity={item.use_type || UseType.Event}
            latitude={item.latitude}
            longitude={item.longitude}
          />
        ) : (
          <ListingTitleItem
            Icon={LocationIcon}
            title={address}
            testID={resolveTestID(ids.listingAddressLabel)}
          />
        )}
      </View>
      <View style={[styles.facts, isInColumns && styles.halves]}>
        {showTotal && (
          <RatingShort
            size="large"
            rating={item.space_review_stars}
            reviewsAmount={item.space_review_count}
            scrollToReviews={scrollToReviews}
            containerStyle={styles.half}
          />
        )}
        {number_guests > 0 && (
          <ListingTitleItem
            {...fact}
            Icon={displayUXRefresh ? AccountFilled : PeopleIcon}
            title={localizedCount('common.labels.people_count', number_guests)}
            testID={resolveTestID(ids.maxNumberOfPeopleLabel)}
          />
        )}
        {minimum_duration > 0 && (
          <ListingTitleItem
            {...fact}
            Icon={displayUXRefresh ? TimeFilled : ClockIcon}
            title={localizedWithArgs('common.minimum_hour', minimum_duration)}
            testID={resolveTestID(ids.minimumHourLabel)}
          />
        )}
        {(sqft > 0 || sqm > 0) && (
          <ListingTitleItem
            {...fact}
            Icon={displayUXRefresh ? SquareFootFilled : SquareFootIcon}
            title={localizeUnitsOfMeasurementsOnListing({ unitsArea, sqm, sqft }, locale)}
            testID={resolveTestID(ids.areaSizeLabel)}
          />
        )}
      </View>
    </View>
  )
}

/**
 * In columns the gap must be 0: in a row 300 wide, two halves of 150 fit exactly, but with the gap
 * of 30 they'd need 330 and wrap to one per line.
 */
const styles = StyleSheet.create({
  subtitle: { ...typography.body2M, marginTop: 4 },
  address: { marginTop: 12 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 30, rowGap: 12, marginTop: 16 },
  halves: { columnGap: 0 },
  half: { width: '50%' },
})
