import { useState } from 'react'
import { useStore } from 'react-redux'
import { selectWaitingForm, type Forms } from './formsSlice'
import type { FormKey, FormName } from './formTitles'

type State = { forms: Forms }

/**
 * The key of a form for something new of a record. Each opening has its own, which ends with its moment in
 * milliseconds; but first come those that were refused after their form was left, that a link has closed, or
 * whose words wait for the next visit, one at each opening. Where a record has several such forms, what is
 * written follows its id: "10000/rate".
 */
export const findNewKey = (state: State, name: FormName, record: string): FormKey =>
  selectWaitingForm(state, name, record) ?? `${name}/${record}/${Date.now()}`

/** A new key for a form that is one component; what is drawn apart from it is given the key. */
export function useNewKey(name: FormName, record: string) {
  const { getState } = useStore<State>()
  const [key] = useState(() => findNewKey(getState(), name, record))
  return key
}
