import { Fragment } from 'react'
import { useDispatch } from 'react-redux'
import { Divider } from 'app/components/layout/Divider'
import { CheckboxList } from 'app/components/selection/CheckboxList'
import { localized } from 'app/i18n/localized'
import { selectEditListingFagSpaceAccess } from 'app/screens/EditListing/editListingSelectors'
import { EditorHeading } from 'app/screens/EditListing/editor/EditorHeading'
import { SettingsScreenSection } from 'app/screens/EditListing/editor/SettingsScreenSection'
import { useFilledField } from 'app/screens/EditListing/editor/useFilledField'
import { useAppSelector } from 'app/session/useAppSelector'
import { ProductionAnswer, ProductionSwitch, useStoredAnswers } from './productionControls'
import {
  changeCrewTalentSpace,
  changeLoadedEquipment,
  changeOffLimitAreas,
  initFaqSpaceAccess,
  setSelectedSpaceAccessed,
  toggleBuildingExteriorUsage,
} from './spaceAccessSlice'

const texts = 'screens.edit_listing.about.production_faq.space_access'

const getItems = () =>
  ['stairs', 'ground_floor', 'elevator', 'freight_elevator'].map((value) => ({
    key: value,
    value,
    placeholder: localized(`${texts}.checkbox.space_accessed.${value}.title`),
  }))

export function FaqSpaceAccess() {
  const dispatch = useDispatch()
  const {
    space_access_types: initSpaceAccessed = [],
    can_film_exterior: initBuildingExteriorUsage = false,
    equipment_loading_description: initLoadedEquipment = '',
    separate_crew_area_description: initCrewTalentSpace = '',
    off_limit_areas_description: initOffLimitAreas = '',
  } = useStoredAnswers()
  const access = useAppSelector(selectEditListingFagSpaceAccess)
  useFilledField(
    initFaqSpaceAccess({
      initSpaceAccessed,
      initBuildingExteriorUsage,
      initLoadedEquipment,
      initCrewTalentSpace,
      initOffLimitAreas,
    }),
  )
  const answers = [
    { name: 'equipment', answer: access.loadedEquipment, change: changeLoadedEquipment },
    { name: 'crew_talent', answer: access.crewTalentSpace, change: changeCrewTalentSpace },
    { name: 'off_limit_areas', answer: access.offLimitAreas, change: changeOffLimitAreas },
  ]
  return (
    <>
      <EditorHeading texts="about.production_faq.space_access" />
      <SettingsScreenSection
        title={localized(`${texts}.checkbox_list.space_accessed.title`)}
        subtitle={localized(`${texts}.checkbox_list.space_accessed.subtitle`)}
      >
        <CheckboxList
          items={getItems()}
          values={access.spaceAccessed ?? []}
          onToggle={(_wasChecked, value) => dispatch(setSelectedSpaceAccessed(value))}
        />
      </SettingsScreenSection>
      <Divider variant="medium" />
      {answers.map(({ name, answer, change }) => (
        <Fragment key={name}>
          <ProductionAnswer
            title={`space_access.input.${name}.title`}
            subtitle={`space_access.input.${name}.subtitle`}
            placeholder={`space_access.input.${name}.input_placeholder`}
            answer={answer}
            onChange={(text) => dispatch(change(text))}
          />
          <Divider variant="medium" />
        </Fragment>
      ))}
      <ProductionSwitch
        name="space_access.switcher.exterior_usage"
        value={access.buildingExteriorUsage}
        onChange={(value) => dispatch(toggleBuildingExteriorUsage(value))}
        hasHint
      />
    </>
  )
}
