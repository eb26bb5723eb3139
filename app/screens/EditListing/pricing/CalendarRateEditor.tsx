import { useRoute, type RouteProp } from '@react-navigation/native'
import { StyleSheet, Text } from 'react-native'
import { useDispatch } from 'react-redux'
import { getCurrencySign } from 'app/basics/getCurrencySign'
import { toggle } from 'app/basics/toggle'
import { Input } from 'app/components/fields/Input'
import { useErrorOnBlur } from 'app/components/fields/useErrorOnBlur'
import { Divider } from 'app/components/layout/Divider'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { getCurrencyFromListing } from 'app/i18n/currency'
import { localized } from 'app/i18n/localized'
import { useOnAppForeground } from 'app/navigation/useOnAppForeground'
import { showDialog } from 'app/platform/views/dialog'
import { TouchableOpacity } from 'app/platform/views/touchable'
import type { EditListingParams } from 'app/screens/EditListing/editListingParams'
import type { EditorProps } from 'app/screens/EditListing/editor/editorProps'
import { ScreenTitleSection } from 'app/screens/EditListing/editor/ScreenTitleSection'
import { useEditedField } from 'app/screens/EditListing/editor/useEditedField'
import { isAmount, isFilled, isInvalidAmount } from 'app/screens/EditListing/textInput'
import { useNewKey } from 'app/services/forms/useNewKey'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { ApplyToDays } from './ApplyToDays'
import { ApplyToTimes } from './ApplyToTimes'
import {
  deleteCalendarRateRequest,
  getCalendarPricesRequest,
  selectCalendarRates,
} from './calendarPricingSlice'
import { useStoredRate } from './useStoredRate'

const ids = testIDs.screens.editListingScreen
const field = 'pricing.calendar_pricing'
const texts = `screens.edit_listing.${field}`

type Route = RouteProp<EditListingParams, 'EditListingSettingsSecondaryScreen'>

/** Adds or edits a rate for certain days of the week. */
export function CalendarRateEditor({ listing }: EditorProps) {
  const dispatch = useDispatch()
  const { listingId, groupId } = useRoute<Route>().params
  const { isLoading } = useAppSelector((state) => selectCalendarRates(state, listingId))
  const stored = useStoredRate(listingId, groupId)
  useOnAppForeground(() => {
    if (groupId) dispatch(getCalendarPricesRequest(listingId))
  })
  const isBeingDeleted = Boolean(groupId) && isLoading
  const newForm = useNewKey('editor', `${listingId}/${field}`)
  const { value: rate, getFieldProps } = useEditedField('calendar_pricing', stored, {
    form: groupId ? `editor/${groupId}/${field}` : newForm,
    isBlocked: isBeingDeleted,
    isAddLabel: !groupId,
  })
  const hasTitle = isFilled(rate.title)
  const hasRate = isAmount(rate.hourlyRate)
  const titleErrorProps = useErrorOnBlur(!hasTitle)
  const rateErrorProps = useErrorOnBlur(!hasRate, isInvalidAmount(rate.hourlyRate))

  const askToDelete = (group: string) =>
    void showDialog(
      localized(`${texts}.alert.delete_rate.title`),
      localized(`${texts}.alert.delete_rate.message`),
      [
        { text: localized('common.actions.alerts.cancel'), style: 'cancel' },
        {
          text: localized('common.actions.alerts.delete'),
          style: 'destructive',
          onPress: () => dispatch(deleteCalendarRateRequest({ listingId, groupId: group })),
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
        {...getFieldProps('title')}
        {...titleErrorProps}
        errorMessage={localized(`${texts}.new_rate.input_error.title`)}
        containerStyle={styles.name}
        testID={resolveTestID(ids.addNewRateTitleInput)}
        errorMessageTestID={resolveTestID(ids.addNewRateTitleInputError)}
      />
      <Input
        title={localized(`${texts}.new_rate.input_title.hourly_rate`)}
        placeholder={localized(`${texts}.new_rate.input_placeholder.hourly_rate`)}
        keyboardType="decimal-pad"
        LeftIcon={getCurrencySign(getCurrencyFromListing(listing))}
        leftIconBorder
        {...getFieldProps('hourlyRate')}
        {...rateErrorProps}
        errorMessage={localized(`${texts}.new_rate.input_error.hourly_rate`)}
        description={localized(`${texts}.new_rate.input_description.hourly_rate`)}
        testID={resolveTestID(ids.addNewRateHourlyRateInput)}
        errorMessageTestID={resolveTestID(ids.addNewRateHourlyRateInputError)}
      />
      <Divider variant="medium" />
      <ApplyToDays
        selected={rate.days}
        onToggle={(day) => getFieldProps('days').onChange(toggle(rate.days, day))}
        showErrorIfEmpty={hasTitle && hasRate}
      />
      <Divider variant="medium" />
      <ApplyToTimes rate={rate} getFieldProps={getFieldProps} />
      {!!groupId && (
        <>
          <Divider variant="medium" />
          <TouchableOpacity
            role="button"
            activeOpacity={opacityTokens.active}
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
  busy: { opacity: opacityTokens.active },
  delete: { ...legacyTheme.corvantiaTypography.Medium, color: colorTokens.red800 },
})
