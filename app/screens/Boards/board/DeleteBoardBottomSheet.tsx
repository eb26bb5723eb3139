import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { ScreenLoader } from 'app/components/layout/ScreenLoader'
import { closeGenericSheet } from 'app/components/sheets/genericSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { deleteBoardRequest } from 'app/records/boards/boardSlice'
import {
  selectActiveBoardName,
  selectIsBoardCollaborative,
  selectIsBoardLoading,
} from 'app/records/boards/boardsSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { Collaborators } from './Collaborators'

const ids = testIDs.components.deleteBoardBottomSheet
const texts = 'screens.board.delete_board_bottom_sheet'

/** Asks for confirmation. Once the board is deleted, its screen closes this sheet and itself. */
export function DeleteBoardBottomSheet({ externalId }: { externalId: string }) {
  const dispatch = useDispatch()
  const name = useAppSelector((state) => selectActiveBoardName(state, externalId)) ?? ''
  const isShared = useAppSelector((state) => selectIsBoardCollaborative(state, externalId))
  const isLoading = useAppSelector((state) => selectIsBoardLoading(state, externalId))
  return (
    <View style={styles.content}>
      {isLoading && <ScreenLoader />}
      {isShared && (
        <Collaborators externalId={externalId} size={48} containerStyle={styles.people} />
      )}
      <Text role="heading" aria-level={2} style={styles.title}>
        {localized(`${texts}.${isShared ? 'collaborative' : 'not_collaborative'}.title`)}
      </Text>
      <Text style={styles.text}>
        {localized(`${texts}.reminder.one`)}
        <Text style={styles.name}>{` ${name}? `}</Text>
        {isShared && <Text>{localized(`${texts}.reminder.two`)}</Text>}
      </Text>
      <PrimaryButton
        onPress={() => void dispatch(deleteBoardRequest({ externalId }))}
        containerStyle={styles.delete}
        testID={resolveTestID(ids.deleteThisBoardButton)}
      >
        {localized(`${texts}.submit_button.title`)}
      </PrimaryButton>
      <LinkButton
        highlighted={false}
        onPress={() => closeGenericSheet()}
        containerStyle={styles.cancel}
        testID={resolveTestID(ids.cancelButton)}
      >
        {localized('common.actions.alerts.cancel')}
      </LinkButton>
    </View>
  )
}

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  content: { gap: 16 },
  people: { width: '100%', justifyContent: 'center' },
  title: { ...corvantiaHeadlines.H5, textAlign: 'center' },
  text: { ...corvantiaTypography.Regular, textAlign: 'center' },
  name: corvantiaTypography.Medium,
  delete: { marginTop: 8, backgroundColor: colorTokens.red800 },
  cancel: { alignSelf: 'center', padding: 8 },
})
