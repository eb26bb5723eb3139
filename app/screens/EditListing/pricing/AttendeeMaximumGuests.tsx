import { useDispatch } from 'react-redux'
import { Input } from 'app/components/fields/Input'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { EditorHeading } from 'app/screens/EditListing/editor/EditorHeading'
import { useSaveGuard } from 'app/screens/EditListing/editor/useSaveGuard'
import { useAppSelector } from 'app/session/useAppSelector'
import { setMaxGuestsInput } from './attendeePricingSlice'
import { selectAttendeePricing } from './pricingSelectors'

const ids = testIDs.screens.editListingScreen
const texts = 'screens.edit_listing.pricing.attendee_pricing.maximum_guests'

/** The last attendee of the tiers. It is stored together with them. */
export function AttendeeMaximumGuests() {
  const dispatch = useDispatch()
  const { input, isValid } = useAppSelector(selectAttendeePricing).maxGuests
  useSaveGuard(!isValid)
  return (
    <>
      <EditorHeading texts="pricing.attendee_pricing.maximum_guests" />
      <Input
        aria-label={localized(`${texts}.title`)}
        value={input}
        onChange={(text) => dispatch(setMaxGuestsInput(text))}
        keyboardType="number-pad"
        hasError={!isValid}
        errorMessage={localized(`${texts}.input_error`)}
        testID={resolveTestID(ids.maximumGuestsModalInput)}
        errorMessageTestID={resolveTestID(ids.maximumGuestsModalInputError)}
      />
    </>
  )
}
