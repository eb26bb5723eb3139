/*
 * Fixes the text of the policy note to the quiet hours, without the asterisk.
 */
import { PolicyNote } from './PolicyNote'

export const EventRulesQuietHoursNote = () => (
  <PolicyNote name="quiet_hours.residential_note_body" />
)
