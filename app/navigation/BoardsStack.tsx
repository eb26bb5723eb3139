/*
 * Renders the stack of the Boards tab and hands the tab's fromSearch parameter down to the board
 * screen.
 */
import { boardsTabRoutes } from 'app/screens/Boards/boardsRoutes'
import { TabRoutes } from './navigationService'
import { RouteStack } from './RouteStack'
import { defaultScreenOptions, header } from './screenPresets'
import { useTabPressListener } from './useTabPressListener'

type Props = { route: { params?: { fromSearch?: boolean } } }

export function BoardsStack({ route }: Props) {
  useTabPressListener(TabRoutes.Boards)
  const initialParams = { fromSearch: route.params?.fromSearch === true }
  // A copy, so the shared route table stays unchanged. Without params, fromSearch is false.
  const BoardScreen = { ...boardsTabRoutes.BoardScreen, initialParams }
  return (
    <RouteStack
      routes={{ ...boardsTabRoutes, BoardScreen }}
      options={[defaultScreenOptions, header]}
    />
  )
}
