import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useDispatch } from 'react-redux'
import { isEqual } from 'app/basics/isEqual'
import { isPlainObject } from 'app/basics/isPlainObject'
import { localized } from 'app/i18n/localized'
import { useErrorDialog } from 'app/navigation/useErrorDialog'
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
  /** The form key, for a field that a listing can have several times. */
  form?: FormKey
  /** Disables Save for another reason than a validation error. */
  isBlocked?: boolean
  isAddLabel?: boolean
}

/** The form of one field, with its Save button in the header. The editor closes once the value is saved. */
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
  const showErrorDialog = useErrorDialog()
  const definition = fields[field] as unknown as Field<FieldValue<Key>, FieldSource<Key>>
  const { read, defaultValue, validate, isValidatedOnSave = false, enabledBy } = definition
  const stored = useAppSelector((state) => source && read(source, state), isEqual) as Stored<
    FieldValue<Key>
  >
  const { values, updateValues, isSubmitting } = useForm(
    form,
    { value: withDefaults(stored, defaultValue) },
    {
      enabledBy,
      onSaved() {
        // If the host has opened a help page above the editor, both stay open.
        if (navigation.isFocused()) navigation.goBack()
      },
      onSubmitError: (reason) =>
        showErrorDialog(localized('screens.edit_listing.error_alert.title'), reason),
    },
  )
  const { value } = values
  const error = validate?.(value)
  const notStored = isFullyStored(stored, defaultValue) ? undefined : value
  useSaveButton(() => void dispatch(editListingSubmit({ ...edited, form, notStored })), {
    isDisabled: isBlocked || (Boolean(error) && !isValidatedOnSave),
    isAddLabel,
    isSubmitting,
  })
  /** For a value with several parts, the changed ones are enough. */
  const change = (next: Partial<FieldValue<Key>>) =>
    updateValues({
      value: (isPlainObject(next) ? Object.assign({}, value, next) : next) as FieldValue<Key>,
    })
  return {
    texts: fields[field].texts as EditorHeadingProps['texts'],
    value,
    change,
    /** The props for the control of one part. */
    getFieldProps: <Part extends keyof FieldValue<Key>>(name: Part) => ({
      value: value[name],
      onChange: (next: FieldValue<Key>[Part]) =>
        change({ [name]: next } as unknown as Partial<FieldValue<Key>>),
    }),
    /** The validation error in the app's language; empty if the value is valid. */
    error: error ? localized(`screens.edit_listing.${error}`) : '',
  }
}
