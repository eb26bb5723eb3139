import { useDispatch } from 'react-redux'
import { StyleSheet } from 'react-native'
import { Divider } from 'app/components/layout/Divider'
import { CheckboxList } from 'app/components/selection/CheckboxList'
import { Switcher } from 'app/components/selection/Switcher'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { selectEditListingParking } from 'app/screens/EditListing/editListingSelectors'
import { DescriptionSection } from 'app/screens/EditListing/editor/DescriptionSection'
import { EditorHeading } from 'app/screens/EditListing/editor/EditorHeading'
import { useFilledField } from 'app/screens/EditListing/editor/useFilledField'
import { selectActiveSpace } from 'app/records/listings/listingSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import {
  changeDescription,
  initParking,
  setParkingOptions,
  toggleHasParkingOptions,
} from './parkingSlice'

const ids = testIDs.screens.editListingScreen
const texts = 'screens.edit_listing.info_for_guests.parking'

const parkingTypes = {
  '01_free_on_premise': 'free_onsite',
  '02_paid_on_premise': 'paid_onsite',
  '03_free_street': 'free_street',
  '04_metered_street': 'metered_street',
  '05_valet': 'valet',
  '06_nearby_lot': 'nearby_lot',
}

const getParkingOptions = () =>
  Object.entries(parkingTypes).map(([value, name]) => ({
    key: value,
    value,
    placeholder: localized(`${texts}.${name}`),
  }))

export function Parking() {
  const dispatch = useDispatch()
  const stored = useAppSelector(selectActiveSpace)?.parking_info
  const { hasParkingOptions, parkingOptions, description } =
    useAppSelector(selectEditListingParking)
  useFilledField(
    initParking({
      initHasParkingOptions: stored?.is_available ?? false,
      initParkingOptions: stored?.types ?? [],
      initDescription: stored?.description ?? '',
    }),
  )

  return (
    <>
      <EditorHeading texts="info_for_guests.parking" hasListingType={false} />
      <Switcher
        label={localized(`${texts}.switcher_label`)}
        value={hasParkingOptions}
        onChange={(value) => dispatch(toggleHasParkingOptions(value))}
        testID={resolveTestID(ids.editParkingToggle)}
      />
      {hasParkingOptions && (
        <>
          <CheckboxList
            title={localized(`${texts}.checkbox_title`)}
            items={getParkingOptions()}
            values={parkingOptions}
            onToggle={(_wasChecked, value) => dispatch(setParkingOptions(value))}
            containerStyle={styles.types}
          />
          <Divider variant="large" />
          <DescriptionSection
            title={localized(`${texts}.section_title`)}
            subtitle={localized(`${texts}.section_sub_title`)}
            themedMessage={localized(`${texts}.section_themed_message`)}
            value={description.value}
            onChange={(text) => dispatch(changeDescription(text))}
            placeholder={localized(`${texts}.input_placeholder`)}
            testID={ids.editParkingDescriptionTextArea}
          />
        </>
      )}
    </>
  )
}

const styles = StyleSheet.create({ types: { marginTop: 24 } })
