import type { RootState } from 'app/session/rootState'
import type { FormKey } from 'app/services/forms/formTitles'
import type { TextBetween, TextUnder } from 'app/i18n/textKeys'

/** How a value that a host edits is checked and stored. */
export type Field<Value> = {
  /** What its texts begin with, below "screens.edit_listing". */
  texts: TextBetween<'screens.edit_listing', 'title'>
  /** Why it can't be stored: a text below "screens.edit_listing", or nothing. */
  refuse?: (value: Value) => TextUnder<'screens.edit_listing'> | ''
  /** The editor doesn't show why, so Save stays within reach and tells it. */
  isToldBySave?: boolean
  /**
   * What is stored by now of a value with several parts. Another device may have changed some since the editor
   * was opened: only those that were touched here are saved. What is not stored is as in `value`.
   */
  readNow?: (id: string, value: Value, state: RootState) => Promise<Value>
  /** The id is that of the listing, or of the space where the space holds the value. */
  save: (id: string, value: Value, state: RootState, form: FormKey) => unknown
}

export const field = <Value>(definition: Field<Value>) => definition
