/*
 * Edits which amenities a listing has, split into required ones that are locked, custom ones with
 * their own editor, and the rest as check boxes. The catalogue comes from the store and the
 * selection from `useEditedField`; each render derives the three groups from both. Check boxes
 * change the selection directly, while changes to custom amenities arrive through a subject. Both
 * end in the same `change`, so the selection has one owner.
 */
import { Fragment, useEffect } from 'react'
import { StyleSheet, Text } from 'react-native'
import { useDispatch } from 'react-redux'
import { useSubject } from 'app/basics/useSubject'
import { Divider } from 'app/components/layout/Divider'
import { Separator } from 'app/components/layout/Separator'
import { CheckboxList, type CheckboxItem } from 'app/components/selection/CheckboxList'
import { localized, localizedValue } from 'app/i18n/localized'
import { LockCheckIcon } from 'app/icons/namedIcons'
import { getAmenityIcon } from 'app/records/listings/amenityIcons'
import { UseType } from 'app/records/listings/useTypes'
import { EditorHeading } from 'app/screens/EditListing/editor/EditorHeading'
import type { EditorProps } from 'app/screens/EditListing/editor/editorProps'
import { useEditedField } from 'app/screens/EditListing/editor/useEditedField'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { AddEditCustomAmenity } from './AddEditCustomAmenity'
import { changeCustomAmenity, CustomAmenitySubject$, isRequired, toggleAmenity } from './amenities'
import {
  getAmenitiesListRequest,
  getOfferedAmenities,
  selectAmenitiesList,
  type AmenityCatalogEntry,
} from './amenitiesSlice'

const texts = 'screens.edit_listing.about.amenities'

/**
 * Completes the title of the required list, as in "required for" followed by the plural. A use
 * type without an entry gives undefined.
 */
const plurals: Partial<Record<string, string>> = {
  [UseType.Meeting]: 'meetings',
  [UseType.Production]: 'productions',
  [UseType.Event]: 'events',
}

/** The check box of an amenity. */
const toOption = ({ id, name }: AmenityCatalogEntry): CheckboxItem => ({
  key: id,
  value: id,
  placeholder: name,
  Icon: getAmenityIcon(id),
})

/** A required amenity shows that it can't be changed. */
const toLockedOption = (entry: AmenityCatalogEntry): CheckboxItem => ({
  ...toOption(entry),
  CheckboxIcon: LockCheckIcon,
  iconColor: colorTokens.baseWhite,
  isLocked: true,
})

export function AmenitiesEditor({ listing }: EditorProps) {
  const dispatch = useDispatch()
  const { _id: listingId, use_type: useType } = listing
  const { value: selected, change } = useEditedField('amenities', listing)
  // The subject isn't tied to one listing, so its events carry a listing id, and those for another
  // listing are ignored. Without the check, a mounted editor would take over an amenity that
  // belongs elsewhere.
  useSubject(CustomAmenitySubject$, (amenity) => {
    if (amenity.listingId === listingId) change(changeCustomAmenity(selected, amenity))
  })

  const catalogue = useAppSelector(selectAmenitiesList)
  // A boolean rather than the catalogue as the dependency: the effect runs on mount and when the
  // catalogue turns from empty to filled or back. A failed request leaves it false, so this effect
  // doesn't repeat the request until the editor is mounted again.
  const hasCatalogue = Object.keys(catalogue).length > 0
  useEffect(() => {
    // The catalogue is loaded with the spaces, but that may have failed.
    if (!hasCatalogue) dispatch(getAmenitiesListRequest())
  }, [dispatch, hasCatalogue])
  const entries = getOfferedAmenities(catalogue, useType)
  // The same test, once plain and once negated, puts each entry into exactly one of the two lists.
  const required = entries.filter(({ id }) => isRequired(useType, id)).map(toLockedOption)
  const offered = entries.filter(({ id }) => !isRequired(useType, id)).map(toOption)
  // A selected amenity from the catalogue has the catalogue's id as its `name`, while a custom one
  // has its own text there. This is why names are compared with ids.
  const isInCatalogue = (name: string) => entries.some(({ id }) => id === name)
  // With the entries `wifi` and `parking` and the selected names `wifi` and `Rooftop`, `checked`
  // is `wifi` and `custom` holds `Rooftop`.
  const checked = selected.map(({ name }) => name).filter(isInCatalogue)
  // Keeps whole records instead of names, because the row needs the `_id` to open the right
  // amenity. Any selected name that isn't among the entries for this use type lands here.
  const custom = selected.filter(({ name }) => !isInCatalogue(name))

  // The required list and the custom list appear only if they have items, and the last list gets a
  // title only if one of them is above it. The required list shares `checked` but ignores toggles,
  // so only the last list changes the selection by check box. It toggles by id and passes the full
  // `selected`, which keeps the custom amenities in the result.
  return (
    <>
      <EditorHeading texts="about.amenities" useType={useType} />
      {required.length > 0 && (
        <>
          <CheckboxList
            title={`${localized(`${texts}.required_for`)} ${localizedValue(
              'screens.edit_listing.subtitle.listing_type',
              plurals[useType],
            )}`}
            titleStyle={styles.title}
            items={required}
            values={checked}
            onToggle={() => {}}
          />
          <Divider variant="large" />
        </>
      )}
      {custom.length > 0 && (
        <>
          <Text style={styles.title}>{localized(`${texts}.custom_amenities`)}</Text>
          <Separator size={10} />
          {custom.map(({ _id, name }, index) => (
            <Fragment key={_id}>
              {index > 0 && <Divider variant="extraSmall" />}
              <AddEditCustomAmenity
                label={name}
                labelStyle={legacyTheme.corvantiaTypography.Regular}
                listing={listing}
                amenity={{ _id, name }}
                buttonText={localized(`${texts}.edit`)}
              />
            </Fragment>
          ))}
          <Divider variant="large" />
        </>
      )}
      <CheckboxList
        title={required.length || custom.length ? localized(`${texts}.all_amenities`) : undefined}
        titleStyle={styles.title}
        items={offered}
        values={checked}
        onToggle={(_wasChecked, id) => change(toggleAmenity(selected, id))}
      />
      <Divider variant="extraSmall" />
      <AddEditCustomAmenity listing={listing} label={localized(`${texts}.add_custom_amenity`)} />
      <Separator size={40} />
    </>
  )
}

const styles = StyleSheet.create({
  title: { ...legacyTheme.corvantiaTypography.Small, color: colorTokens.gray600 },
})
