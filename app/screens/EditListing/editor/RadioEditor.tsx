/*
 * Joins an editor's heading to a list of radio buttons. It holds no state: the choice comes in as
 * `value` and leaves through `onChange`.
 */
import { RadioButtonList, type RadioItem } from 'app/components/selection/RadioButtonList'
import { EditorHeading, type EditorHeadingProps } from './EditorHeading'

type Props<Value extends string> = EditorHeadingProps & {
  /**
   * Typing each item's value as `Value` is what justifies the cast of `chosen` below.
   */
  items: (RadioItem & { value: Value })[]
  value: Value
  onChange: (value: Value) => void
}

/** The editor of one choice out of several. */
export const RadioEditor = <Value extends string>({
  items,
  value,
  onChange,
  ...heading
}: Props<Value>) => (
  <>
    <EditorHeading {...heading} />
    <RadioButtonList items={items} value={value} onChange={(chosen) => onChange(chosen as Value)} />
  </>
)
