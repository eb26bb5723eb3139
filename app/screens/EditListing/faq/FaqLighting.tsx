import { useDispatch } from 'react-redux'
import { Divider } from 'app/components/layout/Divider'
import { selectEditListingFaqLighting } from 'app/screens/EditListing/editListingSelectors'
import { EditorHeading } from 'app/screens/EditListing/editor/EditorHeading'
import { useFilledField } from 'app/screens/EditListing/editor/useFilledField'
import { useAppSelector } from 'app/session/useAppSelector'
import {
  changeDescription,
  initFaqLighting,
  toggleBlocked,
  toggleNaturalLight,
} from './lightingSlice'
import { ProductionAnswer, ProductionSwitch, useStoredAnswers } from './productionControls'

export function FaqLighting() {
  const dispatch = useDispatch()
  const {
    has_natural_light: initIsNaturalLight = false,
    can_block_out_light: initCanBeBlocked = false,
    lighting_description: initLightingDescription = '',
  } = useStoredAnswers()
  const { isNaturalLight, canBeBlocked, description } = useAppSelector(selectEditListingFaqLighting)
  useFilledField(initFaqLighting({ initIsNaturalLight, initCanBeBlocked, initLightingDescription }))
  return (
    <>
      <EditorHeading texts="about.production_faq.lighting" />
      <ProductionSwitch
        name="lighting.switcher.natural_light"
        value={isNaturalLight}
        onChange={(value) => dispatch(toggleNaturalLight(value))}
      />
      {!!isNaturalLight && (
        <ProductionSwitch
          name="lighting.switcher.blocked_out"
          value={canBeBlocked}
          onChange={(value) => dispatch(toggleBlocked(value))}
          hasHint
        />
      )}
      <Divider variant="medium" />
      <ProductionAnswer
        title="lighting.section_title"
        subtitle="lighting.section_subTitle"
        placeholder="lighting.input_placeholder"
        answer={description}
        onChange={(text) => dispatch(changeDescription(text))}
      />
    </>
  )
}
