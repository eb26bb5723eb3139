import { useCallback } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { getCurrencyFromListing, localizedCurrencyNative } from 'app/i18n/currency'
import { joinWithColon } from 'app/i18n/labels'
import { localized } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { ForwardArrowIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { useOnScreenFocus } from 'app/navigation/useOnScreenFocus'
import { TouchableOpacity } from 'app/platform/views/touchable'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { EditorHeading } from 'app/screens/EditListing/editor/EditorHeading'
import type { EditorProps } from 'app/screens/EditListing/editor/editorProps'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { getCalendarPricesRequest, selectCalendarRates } from './calendarPricingSlice'
import { getDayLabel, getRateTimeLabel } from './calendarRateLabels'

const ids = testIDs.screens.editListingScreen

/** Without a group id the editor adds a new rate. */
const openEditor = ({ _id: listingId, parentSpaceId: spaceId }: ListingDetails, groupId?: string) =>
  Navigate('EditListingSettingsSecondaryScreen', {
    listingId,
    spaceId,
    sectionVariant: 'pricing',
    subsectionVariant: 'calendar_pricing',
    groupId,
  })

/** The list of a listing's rates for certain days of the week. */
export function CalendarPricing({ listing }: EditorProps) {
  const dispatch = useDispatch()
  const { _id: listingId } = listing
  const { haveRatesFailed } = useAppSelector((state) => selectCalendarRates(state, listingId))
  const load = useCallback(
    () => void dispatch(getCalendarPricesRequest(listingId)),
    [dispatch, listingId],
  )
  useOnScreenFocus(load)
  return (
    <>
      <EditorHeading texts="pricing.calendar_pricing" useType={listing.use_type} />
      <RateList listing={listing} />
      {haveRatesFailed && <LoadFailure onRetry={load} />}
      <PrimaryButton
        onPress={() => openEditor(listing)}
        testID={resolveTestID(ids.calendarPricingAddCalendarRateButton)}
      >
        {localized('screens.edit_listing.pricing.calendar_pricing.buttons.add_calendar_rate')}
      </PrimaryButton>
    </>
  )
}

function RateList({ listing }: { listing: ListingDetails }) {
  const { pricesByGroup, prices } = useAppSelector((state) =>
    selectCalendarRates(state, listing._id),
  )
  const currency = getCurrencyFromListing(listing)
  const language = useUserLocale()
  return pricesByGroup.map(({ group_id: id, name, hourly_rate, dow_strings = [] }) => (
    <TouchableOpacity
      key={id}
      role="button"
      activeOpacity={opacityTokens.active}
      onPress={() => openEditor(listing, id)}
      style={styles.rate}
      testID={resolveTestID(ids.calendarPricingRateComponentContainer)}
    >
      <View
        style={styles.texts}
        testID={resolveTestID(ids.calendarPricingRateComponentTextContainer)}
      >
        <Text
          style={legacyTheme.corvantiaTypography.Medium}
          testID={resolveTestID(ids.calendarPricingRateComponentTitle)}
        >
          {joinWithColon(
            name,
            hourly_rate === undefined
              ? ''
              : localizedCurrencyNative(hourly_rate, currency, language, true),
          )}
        </Text>
        <Text style={styles.line} testID={resolveTestID(ids.calendarPricingRateComponentDayLabel)}>
          {getDayLabel(dow_strings)}
        </Text>
        <Text style={styles.line} testID={resolveTestID(ids.calendarPricingRateComponentTimeLabel)}>
          {getRateTimeLabel(
            prices.find(({ group_id }) => group_id === id),
            language,
          )}
        </Text>
      </View>
      <ForwardArrowIcon
        width={10}
        height={18}
        color={colorTokens.gray600}
        testID={resolveTestID(ids.calendarPricingRateComponentEditButton)}
      />
    </TouchableOpacity>
  ))
}

const styles = StyleSheet.create({
  rate: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingBottom: 16,
    marginBottom: 16,
    borderBottomWidth: 1,
    borderBottomColor: colorTokens.gray200,
  },
  texts: { flex: 1, gap: 4 },
  line: { ...legacyTheme.corvantiaTypography.Regular, color: colorTokens.gray600 },
})
