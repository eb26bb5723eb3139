import { useLayoutEffect, type RefObject } from 'react'
import type { TextInput } from 'react-native'

function fitText(field: HTMLTextAreaElement | null) {
  if (!field) return
  // `scrollHeight` is never less than the field's own height: without this it would never shrink.
  field.style.height = '0px'
  field.style.height = `${field.scrollHeight}px`
}

export const useAutoGrow = (field: RefObject<TextInput | null>, text: string) =>
  useLayoutEffect(() => fitText(field.current as HTMLTextAreaElement | null), [field, text])
