import { localized, localizedWithArgs } from 'app/i18n/localized'
import { selectEditListingMinAge } from 'app/screens/EditListing/editListingSelectors'
import { RadioEditor } from 'app/screens/EditListing/editor/RadioEditor'
import { selectActiveListing } from 'app/records/listings/listingSelectors'
import { setMinAge } from './ageRequirementSlice'

const OLDEST = 21
const texts = 'screens.edit_listing.rules.age_requirements.radio_buttons'

/** Everybody, then the ages from the highest down. */
const getAges = () =>
  Array.from({ length: OLDEST + 1 }, (_, place) => {
    const value = String(place && OLDEST + 1 - place)
    const label = place ? localizedWithArgs(`${texts}.ages`, value) : localized(`${texts}.all_ages`)
    return { key: value, value, label }
  })

export const AgeRequirements = () => (
  <RadioEditor
    texts="rules.age_requirements"
    items={getAges()}
    from={selectActiveListing}
    fill={(listing) => setMinAge(String(listing.min_age))}
    select={selectEditListingMinAge}
    change={setMinAge}
  />
)
