/*
 * Adapts `Dropdown` to the unit of an add-on's price, handing the index of the picked unit back to
 * the parent.
 */
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import type { PriceUnit } from 'app/screens/CustomOffer/createAddonPayload'
import { Dropdown, type DropdownProps } from './Dropdown'

type Props = DropdownProps & {
  priceUnit?: PriceUnit | null
  /**
   * Falls back to an empty list, as `Dropdown` needs an array. The order must match the one in
   * which the parent resolves the index.
   */
  unitPriceOptions?: PriceUnit[]
  onSelectUnitPrice: (index: number) => void
}

/** Has no title, since it is right below the price. */
export const PriceUnitDropdown = ({
  priceUnit,
  unitPriceOptions = [],
  onSelectUnitPrice,
  ...field
}: Props) => (
  <Dropdown
    {...field}
    name="price_unit"
    hasTitle={false}
    chosen={priceUnit}
    options={unitPriceOptions}
    onSelect={onSelectUnitPrice}
    testID={resolveTestID(testIDs.screens.createAddOns.priceUnitDropdownButton)}
  />
)
