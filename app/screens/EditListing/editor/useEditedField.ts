import { useRoute, type RouteProp } from '@react-navigation/native'
import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { localized } from 'app/i18n/localized'
import { editListingSubmit, type FieldChange } from 'app/screens/EditListing/editListingActions'
import type { EditListingParams } from 'app/screens/EditListing/editListingParams'
import type { Field } from 'app/screens/EditListing/field'
import { fields, type FieldKey, type FieldValue } from 'app/screens/EditListing/fields'
import { useSaveButton } from './useSaveButton'

type Route = RouteProp<EditListingParams, 'EditListingSettingsMainScreen'>

type Options = {
  /** Keeps Save out of reach, for another reason than the value. */
  isBlocked?: boolean
  isAddLabel?: boolean
}

/**
 * Holds what the host makes of a stored value, and hands it over when Save is pressed. What is stored
 * anew takes its place; the same that comes again does not.
 */
export function useEditedField<Key extends FieldKey>(
  field: Key,
  stored: FieldValue<Key>,
  { isBlocked = false, isAddLabel }: Options = {},
) {
  const dispatch = useDispatch()
  const { listingId, spaceId } = useRoute<Route>().params
  const [held, setHeld] = useState({ stored, value: stored })
  if (JSON.stringify(held.stored) !== JSON.stringify(stored)) setHeld({ stored, value: stored })

  const { value } = held
  const { refuse, isToldBySave = false } = fields[field] as Field<FieldValue<Key>>
  const refusal = refuse?.(value)
  useSaveButton(
    () => void dispatch(editListingSubmit({ listingId, spaceId, field, value } as FieldChange)),
    { isDisabled: isBlocked || (Boolean(refusal) && !isToldBySave), isAddLabel },
  )
  return {
    value,
    change: (next: FieldValue<Key>) => setHeld({ stored, value: next }),
    /** Why the value can't be saved, for the host. */
    refusal: refusal ? localized(`screens.edit_listing.${refusal}`) : '',
  }
}
