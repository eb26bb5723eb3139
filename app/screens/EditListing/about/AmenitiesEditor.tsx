import { Fragment, useEffect } from 'react'
import { StyleSheet, Text } from 'react-native'
import { useDispatch } from 'react-redux'
import { Divider } from 'app/components/layout/Divider'
import { Separator } from 'app/components/layout/Separator'
import { CheckboxList } from 'app/components/selection/CheckboxList'
import { localized } from 'app/i18n/localized'
import { selectEditListingAmenities } from 'app/screens/EditListing/editListingSelectors'
import { EditorHeading } from 'app/screens/EditListing/editor/EditorHeading'
import { useFilledField } from 'app/screens/EditListing/editor/useFilledField'
import { UseType } from 'app/records/listings/useTypes'
import { selectActiveListing } from 'app/records/listings/listingSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { legacyTheme } from 'app/theme/legacyTheme'
import { AddEditCustomAmenity } from './AddEditCustomAmenity'
import {
  selectAllAmenities,
  selectRequiredAmenities,
  selectSelectedCommonAmenities,
  selectSelectedCustomAmenities,
} from './amenitiesSelectors'
import {
  getAmenitiesListRequest,
  setAmenities,
  setSelectedAmenity,
  updateAmenitiesList,
} from './amenitiesSlice'

const texts = 'screens.edit_listing.about.amenities'

const plurals: Partial<Record<string, string>> = {
  [UseType.Meeting]: 'meetings',
  [UseType.Production]: 'productions',
  [UseType.Event]: 'events',
}

export function AmenitiesEditor() {
  const dispatch = useDispatch()
  const { use_type: useType, amenities: stored } = useAppSelector(selectActiveListing)
  const { amenitiesList } = useAppSelector(selectEditListingAmenities)
  const required = useAppSelector(selectRequiredAmenities)
  const offered = useAppSelector(selectAllAmenities)
  const custom = useAppSelector(selectSelectedCustomAmenities)
  const checked = useAppSelector(selectSelectedCommonAmenities).map(({ name }) => name)
  const hasCatalogue = Object.keys(amenitiesList).length > 0
  useEffect(() => {
    // It is loaded with the spaces, but that may have failed.
    if (!hasCatalogue) dispatch(getAmenitiesListRequest())
  }, [dispatch, hasCatalogue])
  // The catalogue of another type may be shown still, and a slow one arrives after the editor.
  useFilledField(updateAmenitiesList(useType), Object.keys(amenitiesList).join())
  useFilledField(setAmenities((stored ?? []).map(({ _id = '', name }) => ({ _id, name }))))

  return (
    <>
      <EditorHeading texts="about.amenities" />
      {required.length > 0 && (
        <>
          <CheckboxList
            title={`${localized(`${texts}.required_for`)} ${localized(
              `screens.edit_listing.subtitle.listing_type.${plurals[useType]}`,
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
          {custom.map(({ _id, name }, place) => (
            <Fragment key={_id}>
              {place > 0 && <Divider variant="extraSmall" />}
              <AddEditCustomAmenity
                label={name}
                labelStyle={legacyTheme.corvantiaTypography.Regular}
                amenityId={_id}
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
        onToggle={(_wasChecked, id) => dispatch(setSelectedAmenity(id))}
      />
      <Divider variant="extraSmall" />
      <AddEditCustomAmenity label={localized(`${texts}.add_custom_amenity`)} amenityId={null} />
      <Separator size={40} />
    </>
  )
}

const styles = StyleSheet.create({
  title: { ...legacyTheme.corvantiaTypography.Small, color: legacyTheme.colors.gray600 },
})
