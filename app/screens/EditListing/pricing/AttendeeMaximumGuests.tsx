import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useState } from 'react'
import { Input } from 'app/components/fields/Input'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { toPlainNumber } from 'app/i18n/plainNumber'
import type { EditListingParams } from 'app/screens/EditListing/editListingParams'
import { EditorHeading } from 'app/screens/EditListing/editor/EditorHeading'
import type { EditorProps } from 'app/screens/EditListing/editor/editorProps'
import { useSaveButton } from 'app/screens/EditListing/editor/useSaveButton'
import { isCount } from 'app/screens/EditListing/textInput'
import { MaximumGuestsSubject$ } from './attendeePricingSlice'

const ids = testIDs.screens.editListingScreen
const texts = 'screens.edit_listing.pricing.attendee_pricing.maximum_guests'

type Route = RouteProp<EditListingParams, 'EditListingSettingsSecondaryScreen'>

/** Edits the guest limit, at which the last tier ends. `AttendeePricing` below saves it with the tiers. */
export function AttendeeMaximumGuests({ listing }: EditorProps) {
  const navigation = useNavigation()
  const { listingId, maxGuests = '' } = useRoute<Route>().params
  const [text, setText] = useState(maxGuests)
  const isValid = isCount(text, 2)
  const leave = () => {
    MaximumGuestsSubject$.next({ listingId, maxGuests: toPlainNumber(text) })
    navigation.goBack()
  }
  useSaveButton(leave, { isDisabled: !isValid })
  return (
    <>
      <EditorHeading texts="pricing.attendee_pricing.maximum_guests" useType={listing.use_type} />
      <Input
        aria-label={localized(`${texts}.title`)}
        value={text}
        onChange={setText}
        keyboardType="number-pad"
        hasError={!isValid}
        errorMessage={localized(`${texts}.input_error`)}
        testID={resolveTestID(ids.maximumGuestsModalInput)}
        errorMessageTestID={resolveTestID(ids.maximumGuestsModalInputError)}
      />
    </>
  )
}
