import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { StyleSheet, Text, TouchableOpacity } from 'react-native'
import { useDispatch } from 'react-redux'
import { Input } from 'app/components/fields/Input'
import { useComplaint } from 'app/components/fields/useComplaint'
import { Divider } from 'app/components/layout/Divider'
import { localized } from 'app/i18n/localized'
import type { EditListingParams } from 'app/screens/EditListing/editListingParams'
import { selectEditListingAmenities } from 'app/screens/EditListing/editListingSelectors'
import { ScreenTitleSection } from 'app/screens/EditListing/editor/ScreenTitleSection'
import { useFilledField } from 'app/screens/EditListing/editor/useFilledField'
import { useSaveGuard } from 'app/screens/EditListing/editor/useSaveGuard'
import { useAppSelector } from 'app/session/useAppSelector'
import { legacyTheme } from 'app/theme/legacyTheme'
import { selectSelectedCustomAmenities } from './amenitiesSelectors'
import { changeCustomAmenityTitle, removeCustomAmenity } from './amenitiesSlice'

const texts = 'screens.edit_listing.about.amenities'

type Route = RouteProp<EditListingParams, 'EditListingSettingsSecondaryScreen'>

/** An amenity that the host names. It is stored with the others, by their editor. */
export function CustomAmenityEditor() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const id = useRoute<Route>().params.amenityId ?? undefined
  const custom = useAppSelector(selectSelectedCustomAmenities)
  const { title, isValid } = useAppSelector(selectEditListingAmenities).customAmenity
  const held = custom.find(({ _id }) => _id === id)?.name ?? ''
  useFilledField(changeCustomAmenityTitle({ id, title: held }))
  useSaveGuard(!isValid)

  return (
    <>
      <ScreenTitleSection
        title={localized(`${texts}.${id ? 'edit' : 'add'}_amenity.title`)}
        description={localized(`${texts}.add_edit_amenity.description`)}
      />
      <Input
        autoFocus
        title={localized(`${texts}.add_edit_amenity.input_title`)}
        placeholder={localized(`${texts}.add_edit_amenity.input_title`)}
        value={title}
        onChange={(text) => dispatch(changeCustomAmenityTitle({ id, title: text }))}
        {...useComplaint(!isValid)}
        errorMessage={localized(`${texts}.add_edit_amenity.input_error`)}
      />
      {!!id && (
        <>
          <Divider variant="large" />
          <TouchableOpacity
            role="button"
            activeOpacity={legacyTheme.opacity.active}
            onPress={() => {
              // The editor is still there while it slides away.
              if (!navigation.isFocused()) return
              dispatch(removeCustomAmenity(id))
              navigation.goBack()
            }}
          >
            <Text style={styles.delete}>{localized(`${texts}.delete`)}</Text>
          </TouchableOpacity>
        </>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  delete: { ...legacyTheme.corvantiaHeadlines.H6, color: legacyTheme.colors.red },
})
