import type { ComponentType } from 'react'
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { referrerSources } from 'app/analytics/referrerSources'
import { useScreenTracking } from 'app/analytics/ScreenTrackingProvider'
import { closeGenericSheet, openGenericSheet } from 'app/components/sheets/genericSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { PencilIcon, TrashIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { prefillBoardForm } from 'app/screens/Boards/boardFormSlice'
import { legacyTheme } from 'app/theme/legacyTheme'
import { DeleteBoardBottomSheet } from './DeleteBoardBottomSheet'

const ids = testIDs.screens.board

type Action = { Icon: ComponentType; title: string; testID: string; onPress: () => void }

const MenuItem = ({ Icon, title, testID, onPress }: Action) => (
  <TouchableOpacity
    role="button"
    activeOpacity={legacyTheme.opacity.active}
    onPress={onPress}
    style={styles.item}
  >
    <Icon />
    <Text numberOfLines={1} style={styles.title} testID={resolveTestID(testID)}>
      {title}
    </Text>
  </TouchableOpacity>
)

/** What the owner can do with the open board. */
export function BoardMenuBottomSheet() {
  const dispatch = useDispatch()
  const { changeReferrerSource } = useScreenTracking()
  const edit = () => {
    changeReferrerSource(referrerSources.BoardMenuEditBoardButton)
    closeGenericSheet(() => {
      Navigate('EditBoardScreen')
      dispatch(prefillBoardForm())
    })
  }
  return (
    <View>
      <MenuItem
        Icon={PencilIcon}
        title={localized('screens.board.menu_bottom_sheet.item.edit')}
        testID={ids.editBoardMenuButton}
        onPress={edit}
      />
      <MenuItem
        Icon={TrashIcon}
        title={localized('screens.board.menu_bottom_sheet.item.delete')}
        testID={ids.deleteBoardMenuButton}
        onPress={() => openGenericSheet(<DeleteBoardBottomSheet />)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 56 },
  title: { ...legacyTheme.corvantiaTypography.Regular, flexShrink: 1 },
})
