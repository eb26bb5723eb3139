import type { UnknownAction } from '@reduxjs/toolkit'
import { useDispatch } from 'react-redux'
import { RadioButtonList, type RadioItem } from 'app/components/selection/RadioButtonList'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'
import type { MessagePart } from './ComplexMessage'
import { EditorHeading } from './EditorHeading'
import { useFilledField } from './useFilledField'

type Props<Stored, Value extends string> = {
  /** What the keys of the editor's texts begin with, such as "about.instant_book". */
  texts: string
  link?: MessagePart
  items: (RadioItem & { value: Value })[]
  /** The stored record. Whenever its value changes, the choice is the stored one again. */
  from: (state: RootState) => Stored
  fill: (stored: Stored) => UnknownAction
  select: (state: RootState) => Value
  change: (value: Value) => UnknownAction
}

/** The editor of one choice out of several. */
export function RadioEditor<Stored, Value extends string>({
  texts,
  link,
  items,
  from,
  fill,
  select,
  change,
}: Props<Stored, Value>) {
  const dispatch = useDispatch()
  useFilledField(fill(useAppSelector(from)))
  return (
    <>
      <EditorHeading texts={texts} link={link} />
      <RadioButtonList
        items={items}
        value={useAppSelector(select)}
        onChange={(value) => dispatch(change(value as Value))}
      />
    </>
  )
}
