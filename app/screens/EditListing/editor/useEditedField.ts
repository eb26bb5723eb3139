import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useDispatch } from 'react-redux'
import { isEqual } from 'app/basics/isEqual'
import { isRecord } from 'app/basics/isRecord'
import { localized } from 'app/i18n/localized'
import { useFailureDialog } from 'app/navigation/useFailureDialog'
import { editListingSubmit, getEditorKey } from 'app/screens/EditListing/editListingActions'
import type { EditListingParams } from 'app/screens/EditListing/editListingParams'
import type { Field } from 'app/screens/EditListing/field'
import {
  fields,
  type FieldKey,
  type FieldSource,
  type FieldValue,
} from 'app/screens/EditListing/fields'
import { isFullyStored, withDefaults, type Stored } from 'app/services/forms/defaults'
import type { FormKey } from 'app/services/forms/formTitles'
import { useForm } from 'app/services/forms/useForm'
import { useAppSelector } from 'app/session/useAppSelector'
import type { EditorHeadingProps } from './EditorHeading'
import { useSaveButton } from './useSaveButton'

type Route = RouteProp<EditListingParams, 'EditListingSettingsMainScreen'>

type Options = {
  /** The key of its form, where the listing has several. */
  form?: FormKey
  /** Keeps Save out of reach, for another reason than the value. */
  isBlocked?: boolean
  isAddLabel?: boolean
}

/** Holds what the host makes of a stored value, has it stored when Save is pressed, and then closes. */
export function useEditedField<Key extends FieldKey>(
  field: Key,
  /** The listing or the space. */
  source: FieldSource<Key> | undefined,
  { form: ownForm, isBlocked = false, isAddLabel }: Options = {},
) {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { listingId, spaceId } = useRoute<Route>().params
  const edited = { listingId, spaceId, field }
  const form = ownForm ?? getEditorKey(edited)
  const showFailure = useFailureDialog()
  const definition = fields[field] as unknown as Field<FieldValue<Key>, FieldSource<Key>>
  const { read, defaultValue, refuse, isValidatedOnSave = false, enabledBy } = definition
  const held = useAppSelector((state) => source && read(source, state), isEqual) as Stored<
    FieldValue<Key>
  >
  const { values, updateValues, isSubmitting } = useForm(
    form,
    { value: withDefaults(held, defaultValue) },
    {
      enabledBy,
      onSaved() {
        // The host may have opened the help above the editor, which then stays.
        if (navigation.isFocused()) navigation.goBack()
      },
      onSubmitError: (reason) =>
        showFailure(localized('screens.edit_listing.error_alert.title'), reason),
    },
  )
  const { value } = values
  const refusal = refuse?.(value)
  const notStored = isFullyStored(held, defaultValue) ? undefined : value
  useSaveButton(() => void dispatch(editListingSubmit({ ...edited, form, notStored })), {
    isDisabled: isBlocked || (Boolean(refusal) && !isValidatedOnSave),
    isAddLabel,
    isSubmitting,
  })
  /** Of a value with several parts the changed ones are enough. */
  const change = (next: Partial<FieldValue<Key>>) =>
    updateValues({
      value: (isRecord(next) ? Object.assign({}, value, next) : next) as FieldValue<Key>,
    })
  return {
    texts: fields[field].texts as EditorHeadingProps['texts'],
    value,
    change,
    /** What the control of one part is given. */
    part: <Part extends keyof FieldValue<Key>>(name: Part) => ({
      value: value[name],
      onChange: (next: FieldValue<Key>[Part]) =>
        change({ [name]: next } as unknown as Partial<FieldValue<Key>>),
    }),
    /** Why the value can't be saved, for the host. */
    refusal: refusal ? localized(`screens.edit_listing.${refusal}`) : '',
  }
}
