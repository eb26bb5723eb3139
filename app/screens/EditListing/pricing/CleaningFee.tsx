import { useDispatch } from 'react-redux'
import { Input } from 'app/components/fields/Input'
import { useComplaint } from 'app/components/fields/useComplaint'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { getCurrencyFromListing } from 'app/i18n/currency'
import { localized } from 'app/i18n/localized'
import { RadioEditor } from 'app/screens/EditListing/editor/RadioEditor'
import { useSaveGuard } from 'app/screens/EditListing/editor/useSaveGuard'
import { selectActiveListing } from 'app/records/listings/listingSelectors'
import { useLinking } from 'app/services/links/useLinking'
import { getCurrencySign } from 'app/services/values/getCurrencySign'
import { useAppSelector } from 'app/session/useAppSelector'
import {
  changeAdditionalFee,
  changeCleaningFee,
  CleaningFeeVariant,
  initCleaningFee,
} from './cleaningFeeSlice'
import { editListingCleaningFeeSelector } from './pricingSelectors'

const ids = testIDs.screens.editListingScreen
const texts = 'screens.edit_listing.pricing.cleaning_fee'

export function CleaningFee() {
  const dispatch = useDispatch()
  const { openCleaningFeeOverviewURL } = useLinking()
  const currency = getCurrencyFromListing(useAppSelector(selectActiveListing))
  const { cleaningFee, additionalFee } = useAppSelector(editListingCleaningFeeSelector)
  const isCharged = cleaningFee.variant === CleaningFeeVariant.Additional
  const complaint = useComplaint(!additionalFee.isValid)
  useSaveGuard(isCharged && !additionalFee.isValid)

  return (
    <>
      <RadioEditor
        texts="pricing.cleaning_fee"
        link={{
          text: localized('screens.edit_listing.buttons.learn_more'),
          onPress: openCleaningFeeOverviewURL,
        }}
        items={[CleaningFeeVariant.Included, CleaningFeeVariant.Additional].map((value) => ({
          key: value,
          value,
          label: localized(`${texts}.radio_buttons.${value}`),
        }))}
        from={selectActiveListing}
        fill={(listing) => initCleaningFee(listing.cleaning_fee?.value ?? 0)}
        select={(state) => editListingCleaningFeeSelector(state).cleaningFee.variant}
        change={changeCleaningFee}
      />
      {isCharged && (
        <Input
          aria-label={localized(`${texts}.radio_buttons.additional`)}
          value={additionalFee.value}
          onChange={(text) => dispatch(changeAdditionalFee(text))}
          keyboardType="numeric"
          selectTextOnFocus
          LeftIcon={getCurrencySign(currency)}
          leftIconBorder
          placeholder={localized(`${texts}.additional.input_placeholder`)}
          {...complaint}
          errorMessage={localized(`${texts}.additional.input_error`)}
          containerStyle={fee}
          testID={resolveTestID(ids.cleaningFeeAdditionalFeeInput)}
          errorMessageTestID={resolveTestID(ids.cleaningFeeAdditionalFeeInputError)}
        />
      )}
    </>
  )
}

const fee = { marginTop: 24 }
