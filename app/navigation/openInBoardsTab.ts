import { ScreenKeys } from 'app/analytics/screenKeys'
import { Navigate } from './navigationService'

/** Opens one of the boards, or the list of them. Hosts have theirs in the account. */
export function openInBoardsTab(isHost: boolean, externalId?: string) {
  Navigate('TabStack', {
    screen: isHost ? 'Account' : 'Boards',
    params: externalId
      ? { screen: 'BoardScreen', params: { from: ScreenKeys.Search, externalId } }
      : { screen: 'BoardsScreen' },
  })
}
