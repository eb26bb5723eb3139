import { useState } from 'react'
import { CHECKBOX_OTHER_KEY } from 'app/components/selection/CheckboxList'
import { useDraft, useEventFaq, type KeysOf } from './useEventFaq'

/** Check boxes for several answers, with one more for the host's own words. */
export function useCheckBoxValue(keys: KeysOf<boolean>[], otherKey: KeysOf<string>) {
  const { eventFaq, updateParameters } = useEventFaq()
  const stored = eventFaq[otherKey] ?? ''
  const [isOtherOpen, setIsOtherOpen] = useState<boolean>()
  const [otherTextValue, setOtherTextValue] = useDraft(stored)
  const isOther = isOtherOpen ?? Boolean(stored)
  return {
    checkedValues: [
      ...keys.filter((key) => eventFaq[key]),
      ...(isOther ? [CHECKBOX_OTHER_KEY] : []),
    ],
    updateCheckedValue(key: string) {
      if (key !== CHECKBOX_OTHER_KEY) {
        return updateParameters({ [key]: !eventFaq[key as KeysOf<boolean>] })
      }
      if (isOther) updateParameters({ [otherKey]: '' })
      setIsOtherOpen(!isOther)
    },
    otherTextValue,
    setOtherTextValue,
    saveOtherTextValue(text: string) {
      // A field that is taken away may still report what it held.
      if (isOther) updateParameters({ [otherKey]: text })
    },
  }
}
