/*
 * Shows a switch that opens a text box, and stores nothing but the text. Whether the switch is on
 * follows from the text, unless the host has opened the box during this visit.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { TextArea } from 'app/components/fields/TextArea'
import { Divider } from 'app/components/layout/Divider'
import { Switcher } from 'app/components/selection/Switcher'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import type { EventFaqOption } from 'app/records/listings/eventFaq/eventFaqOptions'
import { useAnswer, type KeysOf } from './useEventFaq'

type Props = EventFaqOption & { placeholder: string }

/** A question with an optional free-text answer. */
export function EventFaqSwitcherWithTextBox({ value, label = '', testID, placeholder }: Props) {
  const field = value as KeysOf<string>
  const { answer: text = '', updateAnswer, send, switchAnswer } = useAnswer(field)
  // Either true or undefined. True keeps the box open even without a text; undefined leaves the
  // decision to the text. So an empty box that was open is off when the screen is mounted again.
  const [isOpen, setIsOpen] = useState<boolean>()
  const isOn = isOpen ?? Boolean(text)

  const toggle = (on: boolean) => {
    // Another device may write a new text while it is off.
    setIsOpen(on || undefined)
    // The empty text is the answer for off. As `isOpen` is undefined by then, it is what turns the
    // switch off.
    switchAnswer(on, '')
  }
  const updateText = (answer: string) => {
    // The field stays open while it is empty: the host may be replacing the text.
    setIsOpen(true)
    updateAnswer(answer)
  }
  return (
    <>
      <Switcher label={label} value={isOn} onChange={toggle} testID={resolveTestID(testID)} />
      {isOn && (
        <TextArea
          aria-label={label}
          value={text}
          onChange={updateText}
          onEndEditing={send}
          placeholder={placeholder}
          maxLength={1000}
          containerStyle={styles.text}
          testID={testIDs.screens.editListingScreen.eventFaq.switcherDescriptionTextBox}
        />
      )}
      <Divider variant="extraSmall" />
    </>
  )
}

const styles = StyleSheet.create({ text: { marginTop: 16 } })
