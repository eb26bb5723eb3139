import { useDispatch } from 'react-redux'
import { Divider } from 'app/components/layout/Divider'
import { selectEditListingFaqProductionRules } from 'app/screens/EditListing/editListingSelectors'
import { EditorHeading } from 'app/screens/EditListing/editor/EditorHeading'
import { useFilledField } from 'app/screens/EditListing/editor/useFilledField'
import { useAppSelector } from 'app/session/useAppSelector'
import { ProductionAnswer, ProductionSwitch, useStoredAnswers } from './productionControls'
import {
  changeFurnitureMovingDescription,
  initFaqProductionRules,
  toggleFurnitureMovingAllow,
  toggleNudityAllow,
  toggleSmokeMachinesAllow,
} from './productionRulesSlice'

const furniture = 'production_rules.section.furniture_decorations'

export function FaqProductionRules() {
  const dispatch = useDispatch()
  const {
    requires_production_insurance: initIsInsuranceRequired = false,
    insurance_requirement_description: initInsuranceDescription = '',
    can_move_furniture: initFurnitureMovingAllow = false,
    furniture_move_description: initFurnitureMovingDescription = '',
    can_use_smoke_machines: initSmokeMachinesAllow = false,
    nudity_allowed: initNudityAllow = false,
  } = useStoredAnswers()
  const { furnitureMoving, smokeMachines, nudity } = useAppSelector(
    selectEditListingFaqProductionRules,
  )
  useFilledField(
    initFaqProductionRules({
      initIsInsuranceRequired,
      initInsuranceDescription,
      initFurnitureMovingAllow,
      initFurnitureMovingDescription,
      initSmokeMachinesAllow,
      initNudityAllow,
    }),
  )
  return (
    <>
      <EditorHeading texts="about.production_faq.production_rules" />
      <ProductionSwitch
        name="production_rules.switcher.furniture_decorations"
        value={furnitureMoving.isAllowed}
        onChange={(value) => dispatch(toggleFurnitureMovingAllow(value))}
      />
      {!!furnitureMoving.isAllowed && (
        <ProductionAnswer
          title={`${furniture}.title`}
          subtitle={`${furniture}.subTitle`}
          placeholder={`${furniture}.input_placeholder`}
          answer={furnitureMoving.description}
          onChange={(text) => dispatch(changeFurnitureMovingDescription(text))}
        />
      )}
      <Divider variant="extraSmall" />
      <ProductionSwitch
        name="production_rules.switcher.smoke_machines"
        value={smokeMachines.isAllowed}
        onChange={(value) => dispatch(toggleSmokeMachinesAllow(value))}
      />
      <Divider variant="extraSmall" />
      <ProductionSwitch
        name="production_rules.switcher.allow_nudity"
        value={nudity.isAllowed}
        onChange={(value) => dispatch(toggleNudityAllow(value))}
      />
    </>
  )
}
