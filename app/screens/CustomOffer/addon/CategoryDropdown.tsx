import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import type { NamedCategory } from 'app/session/envConfig'
import { Dropdown, type DropdownProps } from './Dropdown'

type Props = DropdownProps & {
  category?: Partial<NamedCategory>
  categories?: NamedCategory[]
  onSelectCategory: (index: number) => void
}

export const CategoryDropdown = ({
  category,
  categories = [],
  onSelectCategory,
  ...field
}: Props) => (
  <Dropdown
    {...field}
    name="category"
    chosen={category}
    options={categories}
    onSelect={onSelectCategory}
    testID={resolveTestID(testIDs.screens.createAddOns.categoryDropdownButton)}
  />
)
