import { NavigationContext } from '@react-navigation/native'
import { use, useEffect, useEffectEvent, useId } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { tellFailure } from 'app/components/toasts/tellFailure'
import {
  formLeft,
  formOpened,
  formReturnedTo,
  formTyped,
  selectForm,
  type Form,
  type Words,
} from './formsSlice'
import type { FormKey } from './formTitles'
import { mergeForm, type Switches } from './merge'

type Options = {
  /** All that was typed in this visit is stored: the form can close. */
  onStored?: () => void
  /** Tells why a save was refused while the form is open. Null where the form shows the `refusal` itself. */
  tellRefusal?: ((reason: string) => unknown) | null
  /** For a form that stays drawn while it is closed. */
  isOpen?: boolean
  /** The words wait for the next visit, though no save of them was tried. */
  isKeptUnsaved?: boolean
  switches?: Switches
}

/** What a form shows, for what is drawn apart from it: the button in its header, a screen above it. */
export function useFormWords<Fields extends object>(
  key: FormKey,
  stored: Fields,
  switches?: Switches,
) {
  const dispatch = useDispatch()
  const form = useSelector((state: { forms: Record<string, Form> }) => selectForm(state, key))
  const known = { ...stored, ...form.stored }
  const { visit, sending, save } = form
  return {
    words: mergeForm(form, known, switches),
    type: (words: Partial<Fields>) =>
      void dispatch(formTyped({ key, words: words as Words, began: known as Words })),
    hasTyped: Object.keys(form.words).length > 0,
    /** What a save would change. Also a former value, where nobody knows what an earlier save has stored. */
    changes: mergeForm<Partial<Fields>>(form, {}),
    /** A save of this visit is on its way. */
    isSending: sending > 0 && save.visit === visit,
    /** A save is on its way, of whichever visit. */
    isOnItsWay: sending > 0,
    /** Why the last save was refused. */
    refusal: save.refusal,
    /** The last save was refused, whatever was typed since. */
    isRefused: save.end === 'refused',
    /** All that was typed in this visit is stored. */
    isStored: save.end === 'stored' && save.visit === visit && visit !== '',
    visit,
    save,
  }
}

/**
 * What a form shows: the typed words, or else the stored ones. The words stay until they are stored, or their
 * user leaves the form without a save. Never for passwords, card data and codes.
 */
export function useForm<Fields extends object>(
  key: FormKey,
  stored: Fields,
  { onStored, tellRefusal = tellFailure, isOpen = true, isKeptUnsaved, switches }: Options = {},
) {
  const dispatch = useDispatch()
  const navigation = use(NavigationContext)
  const visit = useId()
  const { visit: openVisit, save, ...form } = useFormWords(key, stored, switches)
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
  const isLeft = openVisit === ''
  useEffect(() => {
    // The end of a session has taken it away.
    if (isOpen && isLeft) dispatch(formOpened({ key, visit }))
  }, [dispatch, key, visit, isOpen, isLeft])

  // What needs no answer of the server ends before the form is drawn anew: then only the number of the save
  // tells its outcome from the one before.
  const end = save.visit === visit && (save.end === 'refused' || !form.hasTyped) ? save.end : ''
  const tell = useEffectEvent(() => {
    if (end === 'stored') onStored?.()
    if (end === 'refused') tellRefusal?.(save.refusal)
  })
  useEffect(() => tell(), [end, save.number])

  return { ...form, isStored: end === 'stored' }
}
