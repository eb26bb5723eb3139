import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'

/** A radio button, switch or item in the questions for hosts, in the user's language. */
export type EventFaqOption = {
  /** The field of the answer or, for radio buttons, its value. */
  value: string
  key?: string
  label?: string
  /** The label of a check box. */
  placeholder?: string
  /** A heading above this option, for it and the next ones. */
  title?: string
  sublabel?: string
  /** Explains what is counted. */
  tooltip?: string
  hideQuantity?: boolean
  testID?: string
}

type Keys = Record<string, TextKey>

/** Radio buttons: the host chooses one of the options. */
export const radioOptions = (values: readonly string[], keys: Keys): EventFaqOption[] =>
  values.map((value) => ({ key: value, label: localized(keys[value]), value }))

/** Options that are answered separately. The keys of `testIDs` are their fields. */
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
