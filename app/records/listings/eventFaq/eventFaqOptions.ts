import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'

/** One choice, switch or thing of which hosts are asked, in the user's language. */
export type EventFaqOption = {
  /** The answer's field, or its value where one of several is chosen. */
  value: string
  key?: string
  label?: string
  /** The label of a check box. */
  placeholder?: string
  /** Heads the options from this one on. */
  title?: string
  sublabel?: string
  /** Explains what is counted. */
  tooltip?: string
  hideQuantity?: boolean
  testID?: string
}

type Keys = Record<string, TextKey>

/** One of these options is the answer. */
export const radioOptions = (values: readonly string[], keys: Keys): EventFaqOption[] =>
  values.map((value) => ({ key: value, label: localized(keys[value]), value }))

/** Each is answered by itself. The test identifiers name the fields. */
export const fieldOptions = (
  testIDs: Record<string, string>,
  keys: Keys,
  more: Partial<EventFaqOption> = {},
): EventFaqOption[] =>
  Object.entries(testIDs).map(([value, testID]) => ({
    value,
    label: localized(keys[value]),
    testID,
    ...more,
  }))
