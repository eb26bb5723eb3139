import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useDispatch } from 'react-redux'
import { localized } from 'app/i18n/localized'
import {
  editListingSubmit,
  getEditorKey,
  type FieldChange,
} from 'app/screens/EditListing/editListingActions'
import type { EditListingParams } from 'app/screens/EditListing/editListingParams'
import type { Field } from 'app/screens/EditListing/field'
import { fields, type FieldKey, type FieldValue } from 'app/screens/EditListing/fields'
import { useKept } from 'app/services/forms/useKept'
import { useSaveButton } from './useSaveButton'

type Route = RouteProp<EditListingParams, 'EditListingSettingsMainScreen'>

type Options = {
  /** Which one it is, where the listing has several. */
  part?: string
  /** Keeps Save out of reach, for another reason than the value. */
  isBlocked?: boolean
  isAddLabel?: boolean
}

/** Holds what the host makes of a stored value, hands it over when Save is pressed, and then closes. */
export function useEditedField<Key extends FieldKey>(
  field: Key,
  stored: FieldValue<Key>,
  { part, isBlocked = false, isAddLabel }: Options = {},
) {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { listingId, spaceId } = useRoute<Route>().params
  const edited = { listingId, spaceId, field, part }
  const { words, type, isSending } = useKept(
    getEditorKey(edited),
    { value: stored },
    {
      onStored() {
        // The host may have opened the help above the editor, which then stays.
        if (navigation.isFocused()) navigation.goBack()
      },
    },
  )
  const { value } = words
  const { refuse, isToldBySave = false } = fields[field] as Field<FieldValue<Key>>
  const refusal = refuse?.(value)
  useSaveButton(() => void dispatch(editListingSubmit({ ...edited, value } as FieldChange)), {
    isDisabled: isBlocked || (Boolean(refusal) && !isToldBySave),
    isAddLabel,
    isSending,
  })
  return {
    value,
    change: (next: FieldValue<Key>) => type({ value: next }),
    /** Why the value can't be saved, for the host. */
    refusal: refusal ? localized(`screens.edit_listing.${refusal}`) : '',
  }
}
