import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { TextEditor } from 'app/screens/EditListing/editor/TextEditor'
import { selectActiveSpace } from 'app/records/listings/listingSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectEditListingBrandName, selectEditListingBrandNameValidityError } from './brandName'
import { updateBrandName } from './titleSlice'

export const Brand = () => (
  <TextEditor
    texts="about.brand"
    hasListingType={false}
    from={(state) => selectActiveSpace(state)?.venue_name ?? ''}
    fill={updateBrandName}
    select={selectEditListingBrandName}
    change={(text) => updateBrandName(text.trimStart())}
    errorMessage={useAppSelector(selectEditListingBrandNameValidityError)}
    placeholder={localized('screens.edit_listing.about.brand.placeholder')}
    testID={testIDs.screens.editListingScreen.editTitleModalInput}
  />
)
