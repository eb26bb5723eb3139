import {
  useFocusEffect,
  useNavigation,
  useNavigationState,
  useRoute,
} from '@react-navigation/native'
import { useCallback } from 'react'
import { FlatList, StyleSheet, Text } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useDispatch } from 'react-redux'
import { screenNames } from 'app/analytics/screenKeys'
import { useSubject } from 'app/basics/useSubject'
import { AnimatedHeader } from 'app/components/layout/AnimatedHeader'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { ScreenLoader } from 'app/components/layout/ScreenLoader'
import { useIsScrolled } from 'app/components/layout/useIsScrolled'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { localized } from 'app/i18n/localized'
import { useOnAppForeground } from 'app/navigation/useOnAppForeground'
import { getAllBoardsRequest } from 'app/records/boards/allBoardsSlice'
import {
  selectBoards,
  selectIsBoardsLoading,
  selectLastBoardsLoad,
} from 'app/records/boards/boardsSelectors'
import { selectIsSagaReady } from 'app/screens/Auth/authSelectors'
import { addOSTrigger } from 'app/session/push'
import { useAppSelector } from 'app/session/useAppSelector'
import { legacyTheme } from 'app/theme/legacyTheme'
import { Board } from './Board'
import { BoardsNoContent } from './BoardsNoContent'
import { BoardsSectionSubject$ } from './BoardsSectionSubject'

const ids = testIDs.screens.boards

/** The user's boards. */
export function BoardsScreen() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { bottom } = useSafeAreaInsets()
  const { key, name } = useRoute()
  const isFirstInStack = useNavigationState(({ routes }) => routes[0].key === key)
  const isSagaReady = useAppSelector(selectIsSagaReady)
  const isLoading = useAppSelector(selectIsBoardsLoading)
  const boards = useAppSelector(selectBoards)
  const lastLoad = useAppSelector(selectLastBoardsLoad)
  const { isScrolled, setIsScrolled, scrollProps } = useIsScrolled()

  useFocusEffect(
    useCallback(() => {
      if (!isSagaReady) return
      addOSTrigger('screen', screenNames.BoardsScreen ?? '')
      dispatch(getAllBoardsRequest())
      setIsScrolled(false)
    }, [dispatch, isSagaReady, setIsScrolled]),
  )

  const load = () => void dispatch(getAllBoardsRequest())
  const loadQuietly = () => void dispatch(getAllBoardsRequest({ inBackground: true }))
  useOnAppForeground(loadQuietly)
  // A board's picture changes if the listing that it came from was removed.
  useSubject(BoardsSectionSubject$, () => {
    if (navigation.isFocused()) loadQuietly()
  })

  const title = localized('screens.boards.title')
  return (
    <ScreenContainer edges={['top', 'left', 'right']}>
      {isLoading || !lastLoad ? (
        <ScreenLoader />
      ) : (
        <>
          <AnimatedHeader
            title={title}
            isScrolled={isScrolled}
            showBackButton={!isFirstInStack}
            animateHeaderTitle
          />
          <FlatList
            data={boards}
            keyExtractor={({ id }) => id ?? ''}
            renderItem={({ item }) => (
              <Board
                externalId={item.externalId ?? ''}
                name={item.name}
                location={item.location}
                coverImageId={item.coverImageId}
                activity={item.activity}
                // If a link has opened this list above the tabs, its boards open above it.
                route={name === 'DeepLinkBoardsScreen' ? 'DeepLinkBoardScreen' : 'BoardScreen'}
              />
            )}
            bounces={false}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={[styles.list, { paddingBottom: bottom || 48 }]}
            testID={resolveTestID(ids.boardsListContainer)}
            {...scrollProps}
            ListHeaderComponent={
              <Text
                role="heading"
                aria-level={1}
                style={styles.title}
                testID={resolveTestID(ids.boardsTitle)}
              >
                {title}
              </Text>
            }
            ListEmptyComponent={
              lastLoad === 'done' ? (
                <BoardsNoContent title={localized('screens.boards.no_content.title')} />
              ) : null
            }
            ListFooterComponent={lastLoad === 'failed' ? <LoadFailure onRetry={load} /> : null}
          />
        </>
      )}
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: 24, paddingHorizontal: 16 },
  // With the gap of the list there are 40 points below it.
  title: { ...legacyTheme.corvantiaHeadlines.H4, marginTop: 16, marginBottom: 16 },
})
