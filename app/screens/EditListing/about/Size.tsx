import { testIDs } from 'app/components/testIDs/testIDs'
import { localized, writeNumber } from 'app/i18n/localized'
import {
  selectActiveSpaceUnitsOfMeasurement,
  selectEditListingSize,
} from 'app/screens/EditListing/editListingSelectors'
import { helpLink } from 'app/screens/EditListing/editor/EditorHeading'
import { TextEditor } from 'app/screens/EditListing/editor/TextEditor'
import { selectActiveSpace } from 'app/records/listings/listingSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { changeSize, type AreaUnit } from './sizeSlice'

const texts = 'screens.edit_listing.about.size'

export function Size() {
  const units = useAppSelector(selectActiveSpaceUnitsOfMeasurement) as AreaUnit
  const { isValid } = useAppSelector(selectEditListingSize).size
  return (
    <TextEditor
      // Another unit shows another field of the space.
      key={units}
      texts="about.size"
      link={helpLink('about', 'size')}
      from={selectActiveSpace}
      // A size that was converted from the other unit may have any number of decimals.
      fill={(space) =>
        changeSize({ size: writeNumber(Number((space?.[units] ?? 0).toFixed(2))), units })
      }
      select={(state) => selectEditListingSize(state).size}
      change={(size) => changeSize({ size, units })}
      title={localized(`${texts}.input_title.${units}`)}
      description={isValid ? localized(`${texts}.input_description`) : undefined}
      keyboardType="numeric"
      testID={testIDs.screens.editListingScreen.editSizeModalInput}
    />
  )
}
