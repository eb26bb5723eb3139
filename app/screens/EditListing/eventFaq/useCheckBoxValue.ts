import { useState } from 'react'
import { CHECKBOX_OTHER_KEY } from 'app/components/selection/CheckboxList'
import { useAnswer, useEventFaq, type KeysOf } from './useEventFaq'

/** The state of checkboxes, of which the last one has a free-text answer. */
export function useCheckBoxValue(keys: KeysOf<boolean>[], otherKey: KeysOf<string>) {
  const { eventFaq, send, updateParameters } = useEventFaq()
  const { answer: otherTextValue = '', updateAnswer, switchAnswer } = useAnswer(otherKey)
  const [isOtherOpen, setIsOtherOpen] = useState<boolean>()
  const isOther = isOtherOpen ?? Boolean(otherTextValue)
  return {
    checkedValues: [
      ...keys.filter((key) => eventFaq[key]),
      ...(isOther ? [CHECKBOX_OTHER_KEY] : []),
    ],
    updateCheckedValue(key: string) {
      if (key !== CHECKBOX_OTHER_KEY) {
        return updateParameters({ [key]: !eventFaq[key as KeysOf<boolean>] })
      }
      switchAnswer(!isOther, '')
      setIsOtherOpen(!isOther || undefined)
    },
    otherTextValue,
    setOtherTextValue(text: string) {
      // The field stays open while it is empty: the host may be replacing the text.
      setIsOtherOpen(true)
      updateAnswer(text)
    },
    saveOtherTextValue: send,
  }
}
