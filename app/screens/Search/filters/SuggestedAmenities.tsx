import { useFilterCarousel } from 'app/screens/Search/useFilterCarousel'
import { FilterChecklist } from './FilterChecklist'

/** The amenities that the last search suggests, as the carousel over the results does. */
export function SuggestedAmenities({ onToggle }: { onToggle: (allShown: boolean) => void }) {
  const { amenitiesSectionList, toggleCarouselSelection } = useFilterCarousel()
  return (
    <FilterChecklist
      section="features"
      onToggle={onToggle}
      suggested={{
        options: amenitiesSectionList,
        onSelect: (name, display_name) =>
          toggleCarouselSelection('features', { name, display_name }),
      }}
    />
  )
}
