import { getCurrencySign } from 'app/basics/getCurrencySign'
import { testIDs } from 'app/components/testIDs/testIDs'
import type { EditorProps } from 'app/screens/EditListing/editor/editorProps'
import { TextEditor } from 'app/screens/EditListing/editor/TextEditor'
import { useEditedField } from 'app/screens/EditListing/editor/useEditedField'

export function HourlyRate({ listing }: EditorProps) {
  const { value, change, error } = useEditedField('hourly_rate', listing)
  return (
    <TextEditor
      value={value.amount}
      change={(amount) => change({ amount })}
      error={error}
      texts="pricing.hourly_rate"
      useType={listing.use_type}
      keyboardType="decimal-pad"
      LeftIcon={getCurrencySign(value.currency)}
      leftIconBorder
      testID={testIDs.screens.editListingScreen.editHourlyRateModalInput}
    />
  )
}
