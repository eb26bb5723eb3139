import { useState } from 'react'
import { useStore } from 'react-redux'
import { selectWaitingForm, type Forms } from './formsSlice'
import type { FormKey, FormName } from './formTitles'

/**
 * The key of a form for something new of a record. Each opening has its own, which ends with its moment in
 * milliseconds; but first come those that were refused after their form was left, or that a link has closed,
 * one at each opening. Where a record has several such forms, what is written follows its id: "10000/rate".
 */
export function useNewKey(name: FormName, record: string) {
  const { getState } = useStore<{ forms: Forms }>()
  const [key] = useState<FormKey>(
    () => selectWaitingForm(getState(), name, record) ?? `${name}/${record}/${Date.now()}`,
  )
  return key
}
