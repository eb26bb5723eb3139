import { useDispatch } from 'react-redux'
import { Divider } from 'app/components/layout/Divider'
import { selectEditListingFaqElectrical } from 'app/screens/EditListing/editListingSelectors'
import { EditorHeading } from 'app/screens/EditListing/editor/EditorHeading'
import { useFilledField } from 'app/screens/EditListing/editor/useFilledField'
import { useAppSelector } from 'app/session/useAppSelector'
import { changeDescription, initFaqElectrical, toggleAccessCircuitBreaker } from './electricalSlice'
import { ProductionAnswer, ProductionSwitch, useStoredAnswers } from './productionControls'

export function FaqElectrical() {
  const dispatch = useDispatch()
  const {
    can_access_circuit_breaker: initCanAccessCircuitBreaker = false,
    electrical_system_description: initElectricalSystemDescription = '',
  } = useStoredAnswers()
  const { canAccessCircuitBreaker, description } = useAppSelector(selectEditListingFaqElectrical)
  useFilledField(
    initFaqElectrical({ initCanAccessCircuitBreaker, initElectricalSystemDescription }),
  )
  return (
    <>
      <EditorHeading texts="about.production_faq.electrical" />
      <ProductionSwitch
        name="electrical.switcher.circuit_breaker"
        value={canAccessCircuitBreaker}
        onChange={(value) => dispatch(toggleAccessCircuitBreaker(value))}
      />
      <Divider variant="medium" />
      <ProductionAnswer
        title="electrical.section_title"
        subtitle="electrical.section_subTitle"
        placeholder="electrical.input_placeholder"
        answer={description}
        onChange={(text) => dispatch(changeDescription(text))}
      />
    </>
  )
}
