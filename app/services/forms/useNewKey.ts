import { useState } from 'react'
import { useStore } from 'react-redux'
import { selectKeptForm, type Forms } from './formsSlice'
import type { FormKey, FormName } from './formTitles'

type State = { forms: Forms }

/**
 * The key of a form that creates something new for a record. Each opening gets a key of its own, which ends with the
 * time in milliseconds. But first the forms with unsaved values come back, one at each opening: those whose save has
 * failed after the user had left, that a link has closed, or that keep their values for the next visit. If a record
 * has several kinds of such forms, the kind follows its id: "10000/rate".
 */
export const findNewKey = (state: State, name: FormName, record: string): FormKey =>
  selectKeptForm(state, name, record) ?? `${name}/${record}/${Date.now()}`

/** A new key for a form that is one component. Components that render separately from it get the key from there. */
export function useNewKey(name: FormName, record: string) {
  const { getState } = useStore<State>()
  const [key] = useState(() => findNewKey(getState(), name, record))
  return key
}
