/*
 * Renders one checkbox section from its entry in checklists, which supplies the title, the
 * selectors and the collapsed length. The options come from the store unless suggested replaces
 * them; the ticks come from the store either way. A tap updates the choice through a handler, and
 * the new choice returns through the selector.
 */
import { useState } from 'react'
import { localized } from 'app/i18n/localized'
import type { FilterOption } from 'app/records/search/searchSlice'
import { sortCarouselFilters } from 'app/screens/Search/carouselFilters'
import { IMAGE_FILTER_SECTIONS } from 'app/screens/Search/filterSections'
import { useFilterChoice } from 'app/screens/Search/useFilterChoice'
import { useAppSelector } from 'app/session/useAppSelector'
import { CheckboxSection } from './CheckboxSection'
import { checklists, type ChecklistSection } from './checklists'

type Props = {
  section: ChecklistSection
  onToggle: (allShown: boolean) => void
  /** Replaces the section's own options and their handler. */
  suggested?: { options: FilterOption[]; onSelect: (name: string, label: string) => void }
}

const nameOf = ({ display_name }: FilterOption) => display_name?.toLowerCase()

/** Options without a name come last. */
const sortByName = (options: FilterOption[]) =>
  [...options].sort((a, b) => {
    // Case is ignored. Wifi, an option without a name and Desk sort as Desk, Wifi, then the
    // nameless one; two nameless options count as equal.
    const [one, other] = [nameOf(a), nameOf(b)]
    if (one === other) return 0
    return other === undefined || (one !== undefined && one < other) ? -1 : 1
  })

/** The best amenities first. The whole list is alphabetical, so that a name is easy to find. */
const sortAmenities = (options: FilterOption[], allShown: boolean) =>
  allShown ? sortByName(options) : sortCarouselFilters(options)

export function FilterChecklist({ section, onToggle, suggested }: Props) {
  const { title, selectOptions, selectChosen, collapsedLength, testID } = checklists[section]
  const loaded = useAppSelector(selectOptions) ?? []
  const chosen = useAppSelector(selectChosen) ?? []
  const { toggleSelection } = useFilterChoice()
  const [allShown, setAllShown] = useState(false)

  const options = suggested?.options ?? loaded
  const select = (name: string, label: string) => {
    // The suggested handler takes over completely: neither the section's field nor imageFilters is
    // toggled here in that case.
    if (suggested) return suggested.onSelect(name, label)
    toggleSelection(section, name)
    // The name is toggled in both fields in the same tap, so that the two gain and lose it
    // together.
    if (IMAGE_FILTER_SECTIONS.includes(section)) toggleSelection('imageFilters', name)
  }

  return (
    <CheckboxSection
      title={localized(title)}
      list={section === 'features' ? sortAmenities(options, allShown) : options}
      selectedList={chosen.map(({ name }) => name)}
      onSelect={(_wasChecked, name, _isOther, label) => select(name, label)}
      allShown={allShown}
      onToggle={(next) => {
        onToggle(next)
        setAllShown(next)
      }}
      collapsedLength={collapsedLength}
      testID={testID}
    />
  )
}
