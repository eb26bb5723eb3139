/*
 * Shows one add-on with an amount field and a save button, to set its price within a custom offer.
 * Typing goes up through `onChange` to the parent, which passes the value back as `typedPrice`.
 * Nothing reaches the booking's change form until the button is pressed; `save` then stores the
 * price under the add-on's id and leaves the screen.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { getCurrencySign } from 'app/basics/getCurrencySign'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { KeyboardAvoidingScrollView } from 'app/components/layout/KeyboardAvoidingScrollView'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { ScreenFooter } from 'app/components/layout/ScreenFooter'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { textsUnder } from 'app/i18n/localized'
import { GoBack } from 'app/navigation/navigationService'
import { getAddOnPriceLabel } from 'app/records/prices/getAddOnPriceLabel'
import { useCustomOfferQuote } from 'app/screens/CustomOffer/offer/CustomOfferQuoteContext'
import { OfferAmount } from 'app/screens/CustomOffer/offer/OfferAmount'
import { useBookingChange } from 'app/screens/UpdateBooking/useBookingChange'
import { useChangeForm } from 'app/screens/UpdateBooking/useChangeForm'
import type { AddOnModel } from 'app/services/listings/addOnsConverter'
import { legacyTheme } from 'app/theme/legacyTheme'

const ids = testIDs.screens.createAddOns
const text = textsUnder('create_addon')

type Props = {
  item: AddOnModel
  /** Undefined until the host types one. */
  typedPrice?: number | ''
  /**
   * An empty string means that the host has cleared the field, which is not the same as undefined,
   * when nothing has been typed.
   */
  onChange: (price: number | '') => void
  children: ReactNode
}

/** The form for the price of an add-on in this offer alone. The listing keeps its own. */
export function OfferedPrice({ item, typedPrice, onChange, children }: Props) {
  const { _id = '', name } = item
  const { bookingId, currency } = useCustomOfferQuote()
  const { selectedAddons } = useBookingChange(bookingId)
  const { setPrice } = useChangeForm(bookingId)
  // An add-on that is already selected for the booking may carry a price set earlier for this
  // offer, so that copy goes before `item`. One that isn't selected yet falls back to `item`.
  const offered = selectedAddons.find((addOn) => addOn._id === _id) ?? item
  // The `??` keeps a cleared field empty and a typed 0 as 0; with `||` both would jump back to the
  // earlier price. With a unit cost of 80, undefined shows 80, an empty string shows an empty
  // field and disables the button, and 0 can be saved.
  const price = typedPrice ?? offered.unitCost ?? ''

  // Relies on the button being disabled while the price is an empty string, because `Number('')`
  // is 0 and would be stored as a free add-on. If the host hasn't typed anything, the price on
  // display is stored.
  function save() {
    setPrice(_id, Number(price))
    GoBack()
  }
  return (
    <ScreenContainer edges={['bottom']}>
      <KeyboardAvoidingScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.form}
        renderFooter={() => (
          <ScreenFooter>
            <PrimaryButton
              disabled={price === ''}
              onPress={save}
              testID={resolveTestID(ids.saveItemButton)}
            >
              {text('save.button')}
            </PrimaryButton>
          </ScreenFooter>
        )}
      >
        {children}
        <View>
          <Text role="heading" aria-level={2} style={legacyTheme.corvantiaHeadlines.H5}>
            {name}
          </Text>
          <Text style={legacyTheme.corvantiaTypography.Regular}>{getAddOnPriceLabel(offered)}</Text>
        </View>
        <OfferAmount
          title={`${text('price.label')}*`}
          LeftIcon={getCurrencySign(currency)}
          value={price}
          onChange={onChange}
          testID={resolveTestID(ids.priceInput)}
        />
      </KeyboardAvoidingScrollView>
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({ form: { gap: 24, padding: 16 } })
