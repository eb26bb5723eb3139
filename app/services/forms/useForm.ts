import { NavigationContext } from '@react-navigation/native'
import { use, useEffect, useEffectEvent, useId } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { showErrorToast } from 'app/components/toasts/showErrorToast'
import {
  formClosed,
  formOpened,
  formReturnedTo,
  formEdited,
  selectForm,
  type Form,
  type FormValues,
} from './formsSlice'
import type { FormKey } from './formTitles'
import { mergeForm, type EnabledBy } from './merge'

type Options = {
  /** Everything that was entered in this visit is saved: the form can close. */
  onSaved?: () => void
  /** Shows the error of a failed save while the form is open; null if the form shows its `submitError` itself. */
  onSubmitError?: ((reason: string) => unknown) | null
  /** For a form that stays mounted while it is closed. */
  isOpen?: boolean
  /** Unsaved values are kept for the next visit, even if the user hasn't tried to save them. */
  isKeptUnsaved?: boolean
  enabledBy?: EnabledBy
}

/** The state of a form for components outside it, such as the button in its header or a screen above. */
export function useFormValues<Fields extends object>(
  key: FormKey,
  stored: Fields,
  enabledBy?: EnabledBy,
) {
  const dispatch = useDispatch()
  const form = useSelector((state: { forms: Record<string, Form> }) => selectForm(state, key))
  const known = { ...stored, ...form.saved }
  const { visit, pendingSaves, save } = form
  return {
    values: mergeForm(form, known, enabledBy),
    updateValues: (values: Partial<Fields>) =>
      void dispatch(
        formEdited({ key, values: values as FormValues, initialValues: known as FormValues }),
      ),
    isDirty: Object.keys(form.values).length > 0,
    /** What a save would change. That may be the initial value again, if an earlier save has an unknown outcome. */
    changes: mergeForm<Partial<Fields>>(form, {}),
    /** A save of this visit is pending. */
    isSubmitting: pendingSaves > 0 && save.visit === visit,
    /** A save of any visit is pending. */
    hasPendingSave: pendingSaves > 0,
    /** The message of the last save's error, until the user edits the form. */
    submitError: save.error,
    /** The last save has failed, also if the user has edited the form since. */
    hasSubmitFailed: save.outcome === 'failed',
    /** Everything that was entered in this visit is saved. */
    isSaved: save.outcome === 'saved' && save.visit === visit && visit !== '',
    visit,
    save,
  }
}

/**
 * The state of a form: `values` are the initial ones with the user's changes, which stay in the store until they are
 * saved, or the user leaves the form without a save. Form errors, those of a failed save, go to `onSubmitError`, by
 * default a toast, and to `submitError`. Don't use this for passwords, card data and codes.
 */
export function useForm<Fields extends object>(
  key: FormKey,
  stored: Fields,
  {
    onSaved,
    onSubmitError = showErrorToast,
    isOpen = true,
    isKeptUnsaved,
    enabledBy,
  }: Options = {},
) {
  const dispatch = useDispatch()
  const navigation = use(NavigationContext)
  const visit = useId()
  const { visit: openVisit, save, ...form } = useFormValues(key, stored, enabledBy)
  const leave = useEffectEvent((left: FormKey) => {
    dispatch(formClosed({ key: left, visit, isKept: isKeptUnsaved }))
  })
  useEffect(() => {
    if (!isOpen) return
    dispatch(formOpened({ key, visit }))
    return () => leave(key)
  }, [dispatch, key, visit, isOpen])
  useEffect(
    () => navigation?.addListener('focus', () => dispatch(formReturnedTo({ key, visit }))),
    [dispatch, navigation, key, visit],
  )
  const isLeft = openVisit === ''
  useEffect(() => {
    // The end of the session has deleted the state of the open form.
    if (isOpen && isLeft) dispatch(formOpened({ key, visit }))
  }, [dispatch, key, visit, isOpen, isLeft])

  // A save that needs no request ends before the form re-renders. Then only the number of the save tells its
  // outcome from the previous one.
  const outcome =
    save.visit === visit && (save.outcome === 'failed' || !form.isDirty) ? save.outcome : ''
  const notify = useEffectEvent(() => {
    if (outcome === 'saved') onSaved?.()
    if (outcome === 'failed') onSubmitError?.(save.error)
  })
  useEffect(() => notify(), [outcome, save.number])

  return { ...form, isSaved: outcome === 'saved' }
}
