import { testIDs } from 'app/components/testIDs/testIDs'
import { writeAmount } from 'app/i18n/localized'
import type { EditorProps } from 'app/screens/EditListing/editor/editorProps'
import { TextEditor } from 'app/screens/EditListing/editor/TextEditor'
import { useEditedField } from 'app/screens/EditListing/editor/useEditedField'
import { getCurrencySign } from 'app/services/values/getCurrencySign'

export function HourlyRate({ listing }: EditorProps) {
  const price = listing.prices.find(({ type }) => type === 'HOURLY_RATE')
  const { value, change, refusal } = useEditedField('hourly_rate', {
    priceId: price?._id,
    currency: price?.currency,
    amount: writeAmount(price?.value),
  })
  return (
    <TextEditor
      value={value.amount}
      change={(amount) => change({ amount })}
      refusal={refusal}
      texts="pricing.hourly_rate"
      useType={listing.use_type}
      keyboardType="numeric"
      LeftIcon={getCurrencySign(price?.currency)}
      leftIconBorder
      testID={testIDs.screens.editListingScreen.editHourlyRateModalInput}
    />
  )
}
