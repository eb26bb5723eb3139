import { StyleSheet, Text, View } from 'react-native'
import { referrerSources } from 'app/analytics/referrerSources'
import { useScreenTracking } from 'app/analytics/ScreenTrackingProvider'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { closeGenericSheet } from 'app/components/sheets/genericSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { selectDuplicatedBoardExternalId } from 'app/records/boards/boardsSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { legacyTheme } from 'app/theme/legacyTheme'

const ids = testIDs.components.duplicatedBoardBottomSheet
const texts = 'screens.board.duplicated_board_bottom_sheet'

/** Offers to open the user's existing copy of a board. */
export function DuplicatedBoardBottomSheet({ originalId }: { originalId: string }) {
  const { changeReferrerSource } = useScreenTracking()
  const externalId = useAppSelector((state) => selectDuplicatedBoardExternalId(state, originalId))
  const open = () =>
    closeGenericSheet(() => {
      if (!externalId) return
      changeReferrerSource(referrerSources.DuplicatedBoardBtmShtSeeNowButton)
      Navigate('BoardScreen', { externalId })
    })
  return (
    <View style={styles.content}>
      <Text role="heading" aria-level={2} style={styles.title}>
        {localized(`${texts}.title`)}
      </Text>
      <PrimaryButton onPress={open} testID={resolveTestID(ids.seeItNowButton)}>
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

const styles = StyleSheet.create({
  content: { gap: 16 },
  title: { ...legacyTheme.corvantiaHeadlines.H5, textAlign: 'center' },
  cancel: { alignSelf: 'center', padding: 8 },
})
