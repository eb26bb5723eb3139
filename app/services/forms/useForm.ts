import { NavigationContext } from '@react-navigation/native'
import { use, useEffect, useEffectEvent, useId } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { tellFailure } from 'app/components/toasts/tellFailure'
import type { FormKey } from './formTitles'
import {
  formLeft,
  formOpened,
  formReturnedTo,
  formTyped,
  selectForm,
  type Form,
  type Words,
} from './formsSlice'

type Options = {
  /** All that was typed in this visit is stored: the form can close. */
  onStored?: () => void
  /** Tells why a save was refused while the form is open. Null where the form shows the `refusal` itself. */
  tellRefusal?: ((reason: string) => unknown) | null
  /** For a form that stays drawn while it is closed. */
  isOpen?: boolean
  /** The words wait for the next visit, though no save of them was tried. */
  isKeptUnsaved?: boolean
}

/** What a form shows, for what is drawn apart from it: the button in its header, a screen above it. */
export function useFormWords<Fields extends object>(key: FormKey, stored: Fields) {
  const dispatch = useDispatch()
  const form = useSelector((state: { forms: Record<string, Form> }) => selectForm(state, key))
  const known = { ...stored, ...form.stored } as Words
  return {
    words: { ...known, ...form.words } as Fields,
    type: (words: Partial<Fields>) =>
      void dispatch(formTyped({ key, words: words as Words, began: known })),
    hasTyped: Object.keys(form.words).length > 0,
    /** A save of this visit is on its way. */
    isSending: form.sending > 0 && form.sentVisit === form.visit,
    /** Why the last save was refused. */
    refusal: form.refusal,
    /** A save is on its way, of whichever visit. */
    isOnItsWay: form.sending > 0,
    isLeft: !form.visit,
    tries: form.tries,
    storedVisit: form.storedVisit,
    /** All that was typed in this visit is stored. */
    isStored: form.storedVisit !== '' && form.storedVisit === form.visit,
    refusedVisit: form.refusedVisit,
  }
}

/**
 * What a form shows: the typed words, or else the stored ones. The words stay until they are stored, or their
 * user leaves the form without a save. Never for passwords, card data and codes.
 */
export function useForm<Fields extends object>(
  key: FormKey,
  stored: Fields,
  { onStored, tellRefusal = tellFailure, isOpen = true, isKeptUnsaved }: Options = {},
) {
  const dispatch = useDispatch()
  const navigation = use(NavigationContext)
  const visit = useId()
  const { isLeft, tries, ...form } = useFormWords(key, stored)
  const leave = useEffectEvent((left: FormKey) => {
    dispatch(formLeft({ key: left, visit, isKept: isKeptUnsaved }))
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
  useEffect(() => {
    // The end of a session has taken it away.
    if (isOpen && isLeft) dispatch(formOpened({ key, visit }))
  }, [dispatch, key, visit, isOpen, isLeft])

  // What needs no answer of the server ends before the form is drawn anew: then only the number of tries
  // tells its outcome from the one before.
  const isStored = form.storedVisit === visit && !form.hasTyped
  const close = useEffectEvent(() => onStored?.())
  useEffect(() => {
    if (isStored) close()
  }, [isStored, tries])
  const isRefused = form.refusedVisit === visit
  const tell = useEffectEvent(() => tellRefusal?.(form.refusal))
  useEffect(() => {
    if (isRefused) tell()
  }, [isRefused, tries])

  return { ...form, isStored }
}
