/*
 * Adapts a list of titles to `SelectionRows`, which marks the selected row and reports taps.
 */
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { SelectionRows, type SelectionRowsProps } from './SelectionRows'

const { activitySelectorContainer } = testIDs.components.activitySelector

/**
 * `rows` and `testID` are excluded because the component sets both itself, and the later spread of
 * the remaining props would override them.
 */
export type ActivitySelectorProps = Omit<SelectionRowsProps, 'rows' | 'testID'> & {
  activities: { title: string }[]
}

/** The list in which an activity is picked. */
export const ActivitySelector = ({ activities, ...list }: ActivitySelectorProps) => (
  <SelectionRows rows={activities} testID={resolveTestID(activitySelectorContainer)} {...list} />
)
