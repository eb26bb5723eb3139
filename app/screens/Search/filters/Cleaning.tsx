/*
 * Shows a switch for the enhanced cleaning filter, with its state read from the store and each
 * change posted back as a filter update.
 */
import { useDispatch } from 'react-redux'
import { SectionContainer } from 'app/components/layout/SectionContainer'
import { Switcher } from 'app/components/selection/Switcher'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { selectFilterEnhancedCleaning } from 'app/records/search/searchSelectors'
import { postFiltersRequest } from 'app/records/search/searchSlice'
import { useAppSelector } from 'app/session/useAppSelector'

export function Cleaning() {
  const dispatch = useDispatch()
  // The handler takes no argument from the switch. It posts the opposite of this stored value, so
  // the store alone decides what a press turns on or off.
  const isEnhancedCleaning = useAppSelector(selectFilterEnhancedCleaning)
  return (
    <SectionContainer>
      <Switcher
        label={localized('screens.filter.title.health_and_safety_measures')}
        hintText={localized('screens.filter.hint.health_and_safety_measures')}
        value={isEnhancedCleaning}
        onChange={() => dispatch(postFiltersRequest({ enhancedCleaning: !isEnhancedCleaning }))}
        testID={testIDs.screens.filter.healthAndSafetyMeasuresContainer}
      />
    </SectionContainer>
  )
}
