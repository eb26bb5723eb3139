/*
 * Chooses the component for one section of the filter screen. Two experiment values affect the
 * choice: one swaps the plain price range for the histogram, the other puts suggested amenities in
 * place of the ordinary checklist. Only the histogram receives histogramRef, and only the lists of
 * checkboxes receive onToggle.
 */
import type { Ref } from 'react'
import {
  useContextualFiltersExperiment,
  useShouldSeePriceRangeHistogram,
} from 'app/analytics/useExperimentValues'
import type { FilterSection } from 'app/screens/Search/filterSections'
import { Attendee } from './Attendee'
import { Cleaning } from './Cleaning'
import { FilterChecklist } from './FilterChecklist'
import { InstantBook } from './InstantBook'
import { PriceRange } from './PriceRange'
import { PriceRangeHistogram, type PriceRangeHistogramHandle } from './PriceRangeHistogram'
import { SuggestedAmenities } from './SuggestedAmenities'

type Props = {
  section: FilterSection
  histogramRef: Ref<PriceRangeHistogramHandle>
  /** Called with true when the section shows its whole list, and with false when it collapses. */
  onToggle: (allShown: boolean) => void
}

export function FilterSectionView({ section, histogramRef, onToggle }: Props) {
  const showsHistogram = useShouldSeePriceRangeHistogram()
  const { displayCarousel } = useContextualFiltersExperiment()

  switch (section) {
    case 'price':
      return showsHistogram ? <PriceRangeHistogram ref={histogramRef} /> : <PriceRange />
    case 'instant':
      return <InstantBook />
    case 'attendees':
      return <Attendee />
    case 'cleaning':
      return <Cleaning />
    // Without this case the keywords would fall through to the checklist.
    case 'keywords':
      return null
    // Left here are spaceTypes, features, indoors, outdoors and styles. A new section without a
    // case of its own also lands here, so it must be one that FilterChecklist accepts.
    default:
      return section === 'features' && displayCarousel ? (
        <SuggestedAmenities onToggle={onToggle} />
      ) : (
        <FilterChecklist section={section} onToggle={onToggle} />
      )
  }
}
