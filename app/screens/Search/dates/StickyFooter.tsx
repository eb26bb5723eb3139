/*
 * Draws the two buttons below a date panel: one clears the selection, the other goes on. The
 * second keeps the same callback in both of its states; canClearFilters changes just its label and
 * test ID, and the owner of the callback decides what a press leads to.
 */
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Button } from 'app/components/buttons/Button'
import { ScreenFooter } from 'app/components/layout/ScreenFooter'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'

type Props = {
  /**
   * Separate from canClearFilters, so the panel decides by itself when there is nothing to clear.
   */
  clearSelectionDisabled: boolean
  onPressNext: () => void
  /** Nothing is selected, so submitting removes the dates from the search. */
  canClearFilters: boolean
  onClearSelection: () => void
}

const ids = testIDs.screens.searchDateTime

export function StickyFooter({
  clearSelectionDisabled,
  onPressNext,
  canClearFilters,
  onClearSelection,
}: Props) {
  // Added to the padding so that the buttons stay above the home indicator. An inset of 34 gives
  // 44; without an inset, 10 remain.
  const { bottom } = useSafeAreaInsets()
  return (
    <ScreenFooter style={[styles.footer, { paddingBottom: bottom + 10 }]}>
      <Button
        text={localized('screens.search_date_time.button.clear')}
        variant="text-only"
        disabled={clearSelectionDisabled}
        onPress={onClearSelection}
        testID={resolveTestID(ids.clearButton)}
      />
      <Button
        text={
          canClearFilters
            ? localized('screens.search_date_time.button.apply')
            : localized('screens.search_date_time.button.next')
        }
        appearance="purple"
        onPress={onPressNext}
        testID={resolveTestID(canClearFilters ? ids.applyButton : ids.nextButton)}
      />
    </ScreenFooter>
  )
}

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    // The text button has a margin of its own.
    paddingLeft: 0,
  },
})
