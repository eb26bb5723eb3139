/*
 * Shows a numeric text editor for the minimum duration of a listing.
 */
import { testIDs } from 'app/components/testIDs/testIDs'
import { writeNumber } from 'app/i18n/localized'
import type { EditorProps } from 'app/screens/EditListing/editor/editorProps'
import { TextEditor } from 'app/screens/EditListing/editor/TextEditor'
import { useEditedField } from 'app/screens/EditListing/editor/useEditedField'

/**
 * `??` replaces only null and undefined by 1. A stored 0 would reach `writeNumber` as 0.
 */
export const MinimumHours = ({ listing }: EditorProps) => (
  <TextEditor
    {...useEditedField('minimum_Hours', writeNumber(listing.minimum_duration ?? 1))}
    useType={listing.use_type}
    keyboardType="numeric"
    testID={testIDs.screens.editListingScreen.minimumHoursInput}
  />
)
