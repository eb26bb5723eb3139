/*
 * Adapts `Dropdown` to the subcategory of an add-on, with the title that it shows by default.
 */
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import type { NamedCategory } from 'app/session/envConfig'
import { Dropdown, type DropdownProps } from './Dropdown'

type Props = DropdownProps & {
  subcategory?: Partial<NamedCategory>
  subcategories?: NamedCategory[]
  onSelectSubcategory: (index: number) => void
}

/**
 * The shared props are spread first, so the name, options and test ID set here win over anything
 * in `field`.
 */
export const SubcategoryDropdown = ({
  subcategory,
  subcategories = [],
  onSelectSubcategory,
  ...field
}: Props) => (
  <Dropdown
    {...field}
    name="subcategory"
    chosen={subcategory}
    options={subcategories}
    onSelect={onSelectSubcategory}
    testID={resolveTestID(testIDs.screens.createAddOns.subcategoryDropdownButton)}
  />
)
