/*
 * Shows who owns the board and what it is called, with a button to join and one to dismiss the
 * sheet. Owner and name are read from the store by `externalId`, and the sheet still renders while
 * either is missing. What joining does depends on the session: an authorized user's request is
 * dispatched, anyone else is led to the sign-up screen. Each of these paths closes the sheet.
 */
import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { Avatar } from 'app/components/images/Avatar'
import { closeGenericSheet } from 'app/components/sheets/genericSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { selectActiveBoardName, selectActiveBoardOwner } from 'app/records/boards/boardsSelectors'
import { submitJoinBoardRequest } from 'app/records/boards/joinBoardSlice'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { legacyTheme } from 'app/theme/legacyTheme'

const ids = testIDs.components.joinBoardBottomSheet
const texts = 'screens.board.join_board_bottom_sheet'

/** Asks an invited user to join the board. */
export function JoinBoardBottomSheet({ externalId }: { externalId: string }) {
  const dispatch = useDispatch()
  const isAuthorized = useAppSelector(selectIsAuthorized)
  // The owner can be undefined. With the first name "Ana" the upper text is the title with her
  // name in it; without a first name it falls back to the text of the join button.
  const owner = useAppSelector((state) => selectActiveBoardOwner(state, externalId))
  const name = useAppSelector((state) => selectActiveBoardName(state, externalId))

  const join = () => {
    if (isAuthorized) {
      // The sheet closes right after the dispatch and doesn't wait for the outcome, so a result of
      // the request can't be shown in here.
      dispatch(submitJoinBoardRequest(externalId))
      closeGenericSheet()
    } else {
      // The navigation is handed over as a callback, which leaves its timing to the sheet instead
      // of starting it beside the closing. No join request is dispatched on this path.
      closeGenericSheet(() => Navigate('SignUpScreen'))
    }
  }
  return (
    <View style={styles.content}>
      <Avatar imageId={owner?.avatarImageId} width={48} height={48} />
      <Text style={styles.text}>
        {owner?.firstName
          ? localizedWithArgs(`${texts}.title.join`, owner.firstName)
          : localized(`${texts}.button.join`)}
      </Text>
      <Text
        role="heading"
        aria-level={2}
        style={styles.name}
        testID={resolveTestID(ids.boardNameLabel)}
      >
        {name ?? ''}
      </Text>
      <Text style={styles.text}>{localized(`${texts}.description`)}</Text>
      <PrimaryButton
        onPress={join}
        containerStyle={styles.join}
        testID={resolveTestID(ids.joinBoardButton)}
      >
        {localized(`${texts}.button.join`)}
      </PrimaryButton>
      <LinkButton
        highlighted={false}
        onPress={() => closeGenericSheet()}
        containerStyle={styles.notNow}
        testID={resolveTestID(ids.notNowButton)}
      >
        {localized(`${texts}.button.not_now`)}
      </LinkButton>
    </View>
  )
}

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

/**
 * `content` centers its children, so the join button needs `alignSelf: 'stretch'` to take the full
 * width.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 12 },
  text: { ...corvantiaTypography.Regular, textAlign: 'center' },
  name: { ...corvantiaHeadlines.H4, textAlign: 'center' },
  join: { alignSelf: 'stretch', marginTop: 8 },
  notNow: { padding: 8 },
})
