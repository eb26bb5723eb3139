import { useDispatch } from 'react-redux'
import { ScreenKeys } from 'app/analytics/screenKeys'
import { OutlinedButton } from 'app/components/buttons/OutlinedButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { activityInSentence } from 'app/i18n/labels'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import type { BoardRecord } from 'app/records/boards/boardRecord'
import { postFiltersRequest } from 'app/records/search/searchSlice'
import { useSearch } from 'app/screens/Search/useSearch'
import { selectActivityTranslator } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'

type Props = {
  board: BoardRecord
  /** The board was opened from a search. Then Back in the new results doesn't have to return to the board. */
  fromSearch: boolean
}

/** Searches for more spaces for the board's activity and location. */
export function MoreSpacesButton({ board, fromSearch }: Props) {
  const dispatch = useDispatch()
  const { navigateToSearchScreen } = useSearch()
  // The search expects the activity's name in the app's language.
  const activity = useAppSelector(selectActivityTranslator)(board.activity)

  const search = () => {
    dispatch(postFiltersRequest({ location: board.location, keyword: activity, mapViewport: null }))
    navigateToSearchScreen(
      fromSearch
        ? undefined
        : { from: ScreenKeys.BoardScreen, externalId: board.externalId ?? undefined },
    )
  }
  return (
    <OutlinedButton
      onPress={search}
      testID={resolveTestID(testIDs.screens.board.findMoreSpacesButton)}
    >
      {activity
        ? localizedWithArgs('screens.board.more_spaces.title', activityInSentence(activity))
        : localized('screens.board.more_spaces.any')}
    </OutlinedButton>
  )
}
