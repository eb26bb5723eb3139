import { SelectionRows, type SelectionRow, type SelectionRowsProps } from './SelectionRows'

type Props = Pick<SelectionRowsProps, 'onSelect' | 'onScroll' | 'contentContainerStyle'> & {
  locations: SelectionRow[]
}

/** The list in which a place is picked. */
export const LocationSelector = ({ locations, ...list }: Props) => (
  <SelectionRows rows={locations} {...list} />
)
