import { useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useLayoutEffect } from 'react'
import { StyleSheet, Text, TouchableOpacity } from 'react-native'
import { useDispatch } from 'react-redux'
import { Input } from 'app/components/fields/Input'
import { useComplaint } from 'app/components/fields/useComplaint'
import { Divider } from 'app/components/layout/Divider'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { getCurrencyFromListing } from 'app/i18n/currency'
import { localized } from 'app/i18n/localized'
import { showDialog } from 'app/platform/views/dialog'
import type { EditListingParams } from 'app/screens/EditListing/editListingParams'
import { ScreenTitleSection } from 'app/screens/EditListing/editor/ScreenTitleSection'
import { useSaveGuard } from 'app/screens/EditListing/editor/useSaveGuard'
import { selectActiveListing } from 'app/records/listings/listingSelectors'
import { getCurrencySign } from 'app/services/values/getCurrencySign'
import { useAppSelector } from 'app/session/useAppSelector'
import { legacyTheme } from 'app/theme/legacyTheme'
import { ApplyToDays } from './ApplyToDays'
import { ApplyToTimes } from './ApplyToTimes'
import {
  changeHourlyRate,
  changeTitle,
  clearCalendarPricingFields,
  deleteCalendarRateRequest,
  setRateByGroupId,
} from './calendarPricingSlice'
import { ApplyToTimeVariant } from './calendarRate'
import { selectEditListingCalendarPricing } from './pricingSelectors'

const ids = testIDs.screens.editListingScreen
const texts = 'screens.edit_listing.pricing.calendar_pricing'

type Route = RouteProp<EditListingParams, 'EditListingSettingsSecondaryScreen'>

/** A rate for some days of the week, new or known. */
export function CalendarRateEditor() {
  const dispatch = useDispatch()
  const { groupId } = useRoute<Route>().params
  const currency = getCurrencyFromListing(useAppSelector(selectActiveListing))
  const { isLoading, title, hourlyRate, applyToDays, applyToTime } = useAppSelector(
    selectEditListingCalendarPricing,
  )
  const isBeingDeleted = Boolean(groupId) && isLoading
  useLayoutEffect(() => {
    if (groupId) dispatch(setRateByGroupId(groupId))
  }, [dispatch, groupId])
  useEffect(() => () => void dispatch(clearCalendarPricingFields()), [dispatch])
  useSaveGuard(
    isBeingDeleted ||
      !title.isValid ||
      !hourlyRate.isValid ||
      !applyToDays.length ||
      (applyToTime.variant === ApplyToTimeVariant.CustomTime && !applyToTime.custom.isEndValid),
  )

  const askToDelete = (id: string) =>
    void showDialog(
      localized(`${texts}.alert.delete_rate.title`),
      localized(`${texts}.alert.delete_rate.message`),
      [
        { text: localized('common.actions.alerts.cancel'), style: 'cancel' },
        {
          text: localized('common.actions.alerts.delete'),
          style: 'destructive',
          onPress: () => dispatch(deleteCalendarRateRequest(id)),
        },
      ],
    )
  return (
    <>
      <ScreenTitleSection
        title={localized(`${texts}.${groupId ? 'edit_rating' : 'add_new_rate'}.title`)}
      />
      <Input
        title={localized(`${texts}.new_rate.input_title.title`)}
        placeholder={localized(`${texts}.new_rate.input_placeholder.title`)}
        value={title.value}
        onChange={(text) => dispatch(changeTitle(text))}
        {...useComplaint(!title.isValid)}
        errorMessage={localized(`${texts}.new_rate.input_error.title`)}
        containerStyle={styles.name}
        testID={resolveTestID(ids.addNewRateTitleInput)}
        errorMessageTestID={resolveTestID(ids.addNewRateTitleInputError)}
      />
      <Input
        title={localized(`${texts}.new_rate.input_title.hourly_rate`)}
        placeholder={localized(`${texts}.new_rate.input_placeholder.hourly_rate`)}
        keyboardType="numeric"
        LeftIcon={getCurrencySign(currency)}
        leftIconBorder
        value={hourlyRate.value}
        onChange={(text) => dispatch(changeHourlyRate(text))}
        {...useComplaint(!hourlyRate.isValid)}
        errorMessage={localized(`${texts}.new_rate.input_error.hourly_rate`)}
        description={localized(`${texts}.new_rate.input_description.hourly_rate`)}
        testID={resolveTestID(ids.addNewRateHourlyRateInput)}
        errorMessageTestID={resolveTestID(ids.addNewRateHourlyRateInputError)}
      />
      <Divider variant="medium" />
      <ApplyToDays isComplaining={title.isValid && hourlyRate.isValid} />
      <Divider variant="medium" />
      <ApplyToTimes />
      {!!groupId && (
        <>
          <Divider variant="medium" />
          <TouchableOpacity
            role="button"
            activeOpacity={legacyTheme.opacity.active}
            disabled={isBeingDeleted}
            onPress={() => askToDelete(groupId)}
            style={isBeingDeleted && styles.busy}
            testID={resolveTestID(ids.calendarPricingRateComponentDeleteButton)}
          >
            <Text style={styles.delete}>{localized(`${texts}.edit_rating.delete`)}</Text>
          </TouchableOpacity>
        </>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  name: { marginBottom: 24 },
  busy: { opacity: legacyTheme.opacity.active },
  delete: { ...legacyTheme.corvantiaTypography.Medium, color: legacyTheme.colors.red },
})
