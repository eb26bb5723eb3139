import type { Switches } from 'app/services/forms/merge'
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
  switches?: Switches
  /**
   * Reads a value with several parts anew, before those that were touched are saved. The id is that of the
   * listing, or of the space where the space holds the value.
   */
  readNow?: (id: string, value: Value, state: RootState) => Promise<Value | undefined>
  save: (
    id: string,
    value: Value,
    state: RootState,
    now: Value | undefined,
    form: FormKey,
  ) => unknown
}

export const field = <Value>(definition: Field<Value>) => definition
