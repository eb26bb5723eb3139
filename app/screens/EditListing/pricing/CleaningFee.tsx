import { getCurrencySign } from 'app/basics/getCurrencySign'
import { Input } from 'app/components/fields/Input'
import { useErrorOnBlur } from 'app/components/fields/useErrorOnBlur'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { getCurrencyFromListing } from 'app/i18n/currency'
import { localized } from 'app/i18n/localized'
import type { EditorProps } from 'app/screens/EditListing/editor/editorProps'
import { RadioEditor } from 'app/screens/EditListing/editor/RadioEditor'
import { useEditedField } from 'app/screens/EditListing/editor/useEditedField'
import { isInvalidAmount } from 'app/screens/EditListing/textInput'
import { useLinking } from 'app/services/links/useLinking'

const ids = testIDs.screens.editListingScreen
const texts = 'screens.edit_listing.pricing.cleaning_fee'

export function CleaningFee({ listing }: EditorProps) {
  const { openCleaningFeeOverviewURL } = useLinking()
  const { value: fee, change, error } = useEditedField('cleaning_fee', listing)
  const errorProps = useErrorOnBlur(Boolean(error), isInvalidAmount(fee.amount))

  return (
    <>
      <RadioEditor
        texts="pricing.cleaning_fee"
        useType={listing.use_type}
        link={{
          text: localized('screens.edit_listing.buttons.learn_more'),
          onPress: openCleaningFeeOverviewURL,
        }}
        items={(['included', 'additional'] as const).map((value) => ({
          key: value,
          value,
          label: localized(`${texts}.radio_buttons.${value}`),
        }))}
        value={fee.isCharged ? 'additional' : 'included'}
        onChange={(value) => change({ isCharged: value === 'additional' })}
      />
      {fee.isCharged && (
        <Input
          aria-label={localized(`${texts}.radio_buttons.additional`)}
          value={fee.amount}
          onChange={(amount) => change({ amount })}
          keyboardType="decimal-pad"
          selectTextOnFocus
          LeftIcon={getCurrencySign(getCurrencyFromListing(listing))}
          leftIconBorder
          placeholder={localized(`${texts}.additional.input_placeholder`)}
          {...errorProps}
          errorMessage={error}
          containerStyle={styles.amount}
          testID={resolveTestID(ids.cleaningFeeAdditionalFeeInput)}
          errorMessageTestID={resolveTestID(ids.cleaningFeeAdditionalFeeInputError)}
        />
      )}
    </>
  )
}

const styles = { amount: { marginTop: 24 } }
