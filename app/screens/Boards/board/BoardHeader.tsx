import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { TrackBoardOptionsClick } from 'app/analytics/boardEvents'
import { IconButton } from 'app/components/buttons/IconButton'
import { MenuActions } from 'app/components/buttons/MenuActions'
import { usePressLock } from 'app/components/buttons/usePressLock'
import { AnimatedHeader } from 'app/components/layout/AnimatedHeader'
import { openGenericSheet } from 'app/components/sheets/genericSheet'
import { localized } from 'app/i18n/localized'
import { ShareIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { selectActiveBoardName } from 'app/records/boards/boardsSelectors'
import { resetJoinBoard } from 'app/records/boards/joinBoardSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { BoardMenuBottomSheet } from './BoardMenuBottomSheet'
import { useShareBoard } from './useShareBoard'

/** Closes the board's screen, and discards an invitation that has led there. */
export function useLeaveBoard() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  return () => {
    if (navigation.canGoBack()) navigation.goBack()
    else Navigate('TabStack', { screen: 'Search', params: { screen: 'LandingScreen' } })
    dispatch(resetJoinBoard())
  }
}

export function BoardHeader({
  externalId,
  isScrolled,
  goBack,
}: {
  externalId: string
  isScrolled: boolean
  goBack: () => void
}) {
  const name = useAppSelector((state) => selectActiveBoardName(state, externalId))
  const share = usePressLock(useShareBoard(externalId))
  const openMenu = () => {
    openGenericSheet(<BoardMenuBottomSheet externalId={externalId} />)
    TrackBoardOptionsClick()
  }
  return (
    <AnimatedHeader
      title={name}
      isScrolled={isScrolled}
      onGoBackPress={goBack}
      animateHeaderTitle
      headerRight={
        // There is nothing to share or change until the board has loaded.
        name !== undefined && (
          <View style={styles.buttons}>
            <IconButton
              aria-label={localized('screens.board.menu_bottom_sheet.item.share_board')}
              hitSlop={{ top: 10, bottom: 10, left: 10, right: 12 }}
              onPress={share}
            >
              <ShareIcon />
            </IconButton>
            <MenuActions onActionPress={openMenu} />
          </View>
        )
      }
    />
  )
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 24 },
})
