import { StyleSheet } from 'react-native'
import { toggle } from 'app/basics/toggle'
import { Divider } from 'app/components/layout/Divider'
import { CheckboxList } from 'app/components/selection/CheckboxList'
import { Switcher } from 'app/components/selection/Switcher'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { DescriptionSection } from 'app/screens/EditListing/editor/DescriptionSection'
import { EditorHeading } from 'app/screens/EditListing/editor/EditorHeading'
import type { EditorProps } from 'app/screens/EditListing/editor/editorProps'
import { useEditedField } from 'app/screens/EditListing/editor/useEditedField'

const ids = testIDs.screens.editListingScreen
const texts = 'screens.edit_listing.info_for_guests.parking'

const parkingTypes = {
  '01_free_on_premise': 'free_onsite',
  '02_paid_on_premise': 'paid_onsite',
  '03_free_street': 'free_street',
  '04_metered_street': 'metered_street',
  '05_valet': 'valet',
  '06_nearby_lot': 'nearby_lot',
} as const

const getParkingOptions = () =>
  Object.entries(parkingTypes).map(([value, name]) => ({
    key: value,
    value,
    placeholder: localized(`${texts}.${name}`),
  }))

export function Parking({ space }: EditorProps) {
  const { value: parking, getFieldProps } = useEditedField('parking', space)

  return (
    <>
      <EditorHeading texts="info_for_guests.parking" />
      <Switcher
        label={localized(`${texts}.switcher_label`)}
        {...getFieldProps('isThere')}
        testID={resolveTestID(ids.editParkingToggle)}
      />
      {parking.isThere && (
        <>
          <CheckboxList
            title={localized(`${texts}.checkbox_title`)}
            items={getParkingOptions()}
            values={parking.types}
            onToggle={(_wasChecked, type) =>
              getFieldProps('types').onChange(toggle(parking.types, type))
            }
            containerStyle={styles.types}
          />
          <Divider variant="large" />
          <DescriptionSection
            title={localized(`${texts}.section_title`)}
            subtitle={localized(`${texts}.section_sub_title`)}
            themedMessage={localized(`${texts}.section_themed_message`)}
            {...getFieldProps('description')}
            placeholder={localized(`${texts}.input_placeholder`)}
            testID={ids.editParkingDescriptionTextArea}
          />
        </>
      )}
    </>
  )
}

const styles = StyleSheet.create({ types: { marginTop: 24 } })
