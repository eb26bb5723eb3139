/*
 * Offers two ways to share a board: by a link, or by inviting people by e-mail.
 * `selectBoardToShare` picks the board and tells whether it was just created, and that flag
 * chooses between two looks of the sheet. After a creation there is a note on top and a button to
 * skip; otherwise a row that leads to the members can appear. The flag lives in the store and is
 * reset when the screen unmounts.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { referrerSources } from 'app/analytics/referrerSources'
import { useScreenTracking } from 'app/analytics/ScreenTrackingProvider'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { FittedSheetScreen } from 'app/components/sheets/FittedSheetScreen'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import {
  ArrowRightIcon,
  CopyLinkIcon,
  DoneCheckMarkIcon,
  TwoPeopleIcon,
} from 'app/icons/namedIcons'
import { GoBack, Navigate } from 'app/navigation/navigationService'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { resetJustCreatedBoard } from 'app/records/boards/allBoardsSlice'
import {
  selectBoardCollaborators,
  selectBoardToShare,
  selectIsBoardCollaborative,
} from 'app/records/boards/boardsSelectors'
import { flushRemovals } from 'app/records/boards/savedListingChange'
import { useBoard } from 'app/records/boards/useBoard'
import { Collaborators } from 'app/screens/Boards/board/Collaborators'
import type { BoardsParams } from 'app/screens/Boards/boardsParams'
import { useBoardState } from 'app/screens/Boards/useBoardState'
import { shareBoard } from 'app/services/links/shareLinks'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { InviteOption } from './InviteOption'

const ids = testIDs.components.shareBoardBottomSheet
const texts = 'components.share_board_bottom_sheet'

/** Shares the board that was just created, otherwise the route's board. */
export function ShareBoardScreen() {
  const dispatch = useDispatch()
  const { changeReferrerSource } = useScreenTracking()
  // The route can be opened without params. The fallback to an empty object keeps the
  // destructuring from throwing, and `externalId` is then an empty string.
  const { externalId = '' } = useRoute<RouteProp<BoardsParams, 'ShareBoardScreen'>>().params ?? {}
  // `justCreated` is split off, so that `board` holds just the remaining fields, which are later
  // passed to `shareBoard`.
  const { justCreated, ...board } = useAppSelector((state) => selectBoardToShare(state, externalId))
  const isShared = useAppSelector((state) => selectIsBoardCollaborative(state, externalId))
  // Only the number of members is needed, for the label of the row that opens their list.
  const { length: members } = useAppSelector((state) => selectBoardCollaborators(state, externalId))
  const { hasFullAccess } = useBoardState(externalId)
  const [hideSheet, setHideSheet] = useState(false)
  useBoard(externalId)

  // The dispatch is in the cleanup, so it runs on leaving. If the flag were reset on mount, the
  // note and the "not now" button would vanish while the user is still looking at them.
  useEffect(() => () => void dispatch(resetJustCreatedBoard()), [dispatch])

  // The order matters: the sheet is hidden first, pending removals are flushed before the board is
  // shared, and the sheet returns after that.
  const shareLink = async () => {
    setHideSheet(true)
    dispatch(flushRemovals(board.id))
    // Without `await`, `hideSheet` would be set back at once, while sharing is still going on.
    await shareBoard(board)
    setHideSheet(false)
  }
  // The ids are taken from `board` and not from the route, because a board that was just created
  // may differ from the route's, or the route may have none.
  const addCollaborators = () => {
    // The source is changed before the navigation, so it is already set when the next screen
    // opens.
    changeReferrerSource(referrerSources.ShareBtmShtAddCollaboratorsOption, true)
    Navigate('AddCollaboratorsScreen', {
      boardId: board.id ?? '',
      externalId: board.externalId ?? '',
    })
  }

  // For a board that was just created, the note and the "not now" button are shown, and the
  // members' row is not. Otherwise, that row needs both a collaborative board and full access;
  // with only one of them, the sheet ends after the two options.
  return (
    <FittedSheetScreen
      hideSheet={hideSheet}
      contentStyle={styles.content}
      testID={resolveTestID(ids.shareBoardBottomSheetContainer)}
    >
      {justCreated && (
        <View style={styles.pill}>
          <DoneCheckMarkIcon width={24} height={18} color={colorTokens.baseWhite} />
          <Text numberOfLines={1} style={styles.saved} testID={resolveTestID(ids.savedToLabel)}>
            {localizedWithArgs(`${texts}.saved_to`, board.name)}
          </Text>
        </View>
      )}
      <Text role="heading" aria-level={1} style={styles.title} testID={resolveTestID(ids.title)}>
        {localized(justCreated ? `${texts}.title` : `${texts}.title.how_to_share`)}
      </Text>
      <InviteOption
        Icon={CopyLinkIcon}
        title={localized(`${texts}.option.share_link.title`)}
        description={localized(`${texts}.option.share_link.description`)}
        onPress={shareLink}
        testID={resolveTestID(ids.shareLinkButton)}
      />
      <InviteOption
        Icon={TwoPeopleIcon}
        title={localized(`${texts}.option.add_collaborators.title`)}
        description={localized(`${texts}.option.add_collaborators.description`)}
        onPress={addCollaborators}
        testID={resolveTestID(ids.addCollaboratorsButton)}
      />
      {isShared && !justCreated && hasFullAccess && (
        <TouchableOpacity
          role="button"
          activeOpacity={opacityTokens.active}
          onPress={() => Navigate('ViewCollaboratorsScreen', { externalId })}
          style={styles.collaborators}
          testID={resolveTestID(ids.viewCollaboratorsButton)}
        >
          <Collaborators externalId={externalId} containerStyle={styles.people} />
          <Text style={styles.view} testID={resolveTestID(ids.viewCollaboratorsLabel)}>
            {localizedWithArgs(`${texts}.collaborators.view_collaborators`, members)}
          </Text>
          <ArrowRightIcon width={24} height={24} />
        </TouchableOpacity>
      )}
      {justCreated && (
        <LinkButton
          highlighted={false}
          onPress={GoBack}
          containerStyle={styles.notNow}
          testID={resolveTestID(ids.notNowButton)}
        >
          {localized(`${texts}.not_now`)}
        </LinkButton>
      )}
    </FittedSheetScreen>
  )
}

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

/**
 * `view` has `flex: 1`, which pushes the arrow to the right edge of the row. `flexShrink` in
 * `saved` lets a long board name be shortened inside the pill, next to its icon.
 */
const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 16, paddingTop: 16 },
  pill: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    gap: 4,
    maxWidth: '100%',
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: radiusTokens.roundedCircular,
    backgroundColor: colorTokens.green900,
  },
  saved: { ...corvantiaTypography.Medium, flexShrink: 1, color: colorTokens.baseWhite },
  title: { ...corvantiaHeadlines.H5, textAlign: 'center' },
  collaborators: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  people: { width: 'auto' },
  view: { ...corvantiaTypography.Medium, flex: 1 },
  notNow: { alignSelf: 'center', padding: 8 },
})
