/*
 * Lets the host name a new amenity of their own, or rename or delete an existing one. The route
 * parameters decide which: with an amenityId the screen shows the editing title and a delete
 * button, without one the adding title. Nothing is sent to the server from here. The result goes
 * out through CustomAmenitySubject$, and the screen then closes.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet, Text } from 'react-native'
import { Input } from 'app/components/fields/Input'
import { useErrorOnBlur } from 'app/components/fields/useErrorOnBlur'
import { Divider } from 'app/components/layout/Divider'
import { localized } from 'app/i18n/localized'
import { TouchableOpacity } from 'app/platform/views/touchable'
import type { EditListingParams } from 'app/screens/EditListing/editListingParams'
import { ScreenTitleSection } from 'app/screens/EditListing/editor/ScreenTitleSection'
import { useSaveButton } from 'app/screens/EditListing/editor/useSaveButton'
import { isFilled } from 'app/screens/EditListing/textInput'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { CustomAmenitySubject$ } from './amenities'

const texts = 'screens.edit_listing.about.amenities'

type Route = RouteProp<EditListingParams, 'EditListingSettingsSecondaryScreen'>

/** Edits a custom amenity. `AmenitiesEditor` below saves it together with the others. */
export function CustomAmenityEditor() {
  const navigation = useNavigation()
  // A new amenity comes without a name, so the default gives the input an empty text instead of
  // undefined.
  const { listingId, amenityId, amenityName = '' } = useRoute<Route>().params
  // The route's name is just the starting value. What the host types stays in this state until the
  // screen is left with it.
  const [title, setTitle] = useState(amenityName)
  // A name made of spaces alone counts as empty, which disables the save button and makes the
  // input show its error after a blur.
  const isValid = isFilled(title)
  // Both ways out end here. Saving passes the title, while deleting passes no name, which
  // changeCustomAmenity reads as a removal. An empty string would not do for that, since it checks
  // for undefined.
  const leaveWith = (name?: string) => {
    CustomAmenitySubject$.next({ listingId, amenityId, name })
    navigation.goBack()
  }
  useSaveButton(() => leaveWith(title), { isDisabled: !isValid, isAddLabel: !amenityId })

  return (
    <>
      <ScreenTitleSection
        title={localized(`${texts}.${amenityId ? 'edit' : 'add'}_amenity.title`)}
        description={localized(`${texts}.add_edit_amenity.description`)}
      />
      <Input
        autoFocus
        title={localized(`${texts}.add_edit_amenity.input_title`)}
        placeholder={localized(`${texts}.add_edit_amenity.input_title`)}
        value={title}
        onChange={setTitle}
        {...useErrorOnBlur(!isValid)}
        errorMessage={localized(`${texts}.add_edit_amenity.input_error`)}
      />
      {!!amenityId && (
        <>
          <Divider variant="large" />
          <TouchableOpacity
            role="button"
            activeOpacity={opacityTokens.active}
            onPress={() => leaveWith()}
          >
            <Text style={styles.delete}>{localized(`${texts}.delete`)}</Text>
          </TouchableOpacity>
        </>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  delete: { ...legacyTheme.corvantiaHeadlines.H6, color: colorTokens.red800 },
})
