import { testIDs } from 'app/components/testIDs/testIDs'
import { TextEditor } from 'app/screens/EditListing/editor/TextEditor'
import { getCurrencySign } from 'app/services/values/getCurrencySign'
import { useAppSelector } from 'app/session/useAppSelector'
import { changeHourlyRate } from './hourlyRateSlice'
import { selectActiveListingHourlyRate, selectEditListingHourlyRate } from './pricingSelectors'

export function HourlyRate() {
  const { currency } = useAppSelector(selectActiveListingHourlyRate)
  return (
    <TextEditor
      texts="pricing.hourly_rate"
      from={selectActiveListingHourlyRate}
      fill={changeHourlyRate}
      select={(state) => selectEditListingHourlyRate(state).hourlyRate}
      change={(value) => changeHourlyRate({ value, currency })}
      keyboardType="numeric"
      LeftIcon={getCurrencySign(currency)}
      leftIconBorder
      testID={testIDs.screens.editListingScreen.editHourlyRateModalInput}
    />
  )
}
