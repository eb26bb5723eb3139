/*
 * Offers the one action of a space's menu, which replaces the generic sheet with the nickname
 * editor. No space is passed along, because `SpaceCard` stores its id before it opens this.
 */
import { ActionButton } from 'app/components/buttons/ActionButton'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { closeGenericSheet } from 'app/components/sheets/genericSheet'
import { useBottomSheet } from 'app/components/sheets/useBottomSheet'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { PencilIcon } from 'app/icons/namedIcons'

/** The actions for a space in the list. */
export function SpaceMenuBottomModal() {
  const { openBottomSheet } = useBottomSheet()
  // The editor is opened in the callback of `closeGenericSheet`, not next to it, which leaves the
  // moment of opening to the sheet that closes.
  return (
    <ActionButton
      Icon={PencilIcon}
      title={localized('screens.my_spaces.space_menu.actions.edit_space_nickname')}
      onPress={() => closeGenericSheet(() => openBottomSheet(BottomSheetNames.SpaceEditNickname))}
      testID={testIDs.screens.mySpaces.editSpaceModalEditSpaceNicknameLabel}
    />
  )
}
