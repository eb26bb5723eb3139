/*
 * Passes a Save button its props and picks its text style. The store's saving state affects the
 * style only: with `disabled` false and a save running, the text looks disabled while `disabled`
 * stays false.
 */
import { headerActionStyles } from 'app/components/buttons/headerActionStyles'
import { SaveAddButton, type SaveAddButtonProps } from 'app/components/buttons/SaveAddButton'
import { selectIsSaving } from 'app/screens/EditListing/editListingSelectors'
import { useAppSelector } from 'app/session/useAppSelector'

type Props = Pick<SaveAddButtonProps, 'disabled' | 'isAddLabel' | 'onPress'>

/** It looks out of reach while an editor is being saved, too. */
export function EditorSaveButton({ disabled = false, ...button }: Props) {
  const isSaving = useAppSelector(selectIsSaving)
  return (
    <SaveAddButton
      {...button}
      disabled={disabled}
      actionTextStyle={headerActionStyles.saveActionTextEditSpaceSettings(disabled || isSaving)}
    />
  )
}
