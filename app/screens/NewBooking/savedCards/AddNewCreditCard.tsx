/*
 * Collects a card holder's name and card details, turns them into a token and asks the store to
 * save that token as a new card. The result comes back through a shared subject, matched by token,
 * and not through the dispatch. Saving therefore runs in a fixed order: start the payment service
 * with the right account key, create the token, subscribe, then dispatch. Since the user can leave
 * while this runs, messages and the return to the previous screen depend on whether the form is
 * focused.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet, Text } from 'react-native'
import { useDispatch } from 'react-redux'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { Input } from 'app/components/fields/Input'
import { KeyboardAvoidingScrollView } from 'app/components/layout/KeyboardAvoidingScrollView'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { ScreenLoader } from 'app/components/layout/ScreenLoader'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { showErrorToast } from 'app/components/toasts/showErrorToast'
import { localized, textsUnder } from 'app/i18n/localized'
import { GoBack } from 'app/navigation/navigationService'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { CardField } from 'app/platform/payments/CardField'
import { showDialog } from 'app/platform/views/dialog'
import { selectChosenPaymentMethod } from 'app/records/bookingInProgress/newBookingSelectors'
import { paymentMethods } from 'app/records/bookingInProgress/payment/paymentMethods'
import { selectStripePublicKey } from 'app/records/bookingInProgress/quoteSelectors'
import { selectBookingCountry } from 'app/records/bookings/bookingsSelectors'
import { AddNewCreditCardSubject$ } from 'app/records/cards/AddNewCreditCardSubject'
import { addNewCreditCardRequest } from 'app/records/cards/cardsSlice'
import { selectListing } from 'app/records/listings/listingSelectors'
import type { NewBookingParams } from 'app/screens/NewBooking/newBookingParams'
import { startPaymentService } from 'app/screens/NewBooking/payment/startPaymentService'
import { useIsStillFocused } from 'app/services/state/useIsStillFocused'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { typography } from 'app/theme/typography'

const ids = testIDs.screens.accountPaymentsCredits
const label = textsUnder('account_payments.add_card_form.labels')
const outcome = textsUnder('account_payments.add_card_form.sca')

/** The key of the payment account for the space's country. Without a space, it is the default account. */
function selectAccountKey(
  state: RootState,
  { listingId, bookingId }: NonNullable<NewBookingParams['AddNewCreditCardScreen']> = {},
) {
  // A listing id takes precedence over a booking id. With neither, the booking lookup gets an
  // empty id.
  const country = listingId
    ? selectListing(state, listingId).country
    : selectBookingCountry(state, bookingId ?? '')
  return selectStripePublicKey(state, country)
}

/** The form for a new card. The card's data goes to the payment service only. */
export function AddNewCreditCard() {
  const dispatch = useDispatch()
  const { params } = useRoute<RouteProp<NewBookingParams, 'AddNewCreditCardScreen'>>()
  // The params may be undefined, which the selector's default of an empty object covers.
  const accountKey = useAppSelector((state) => selectAccountKey(state, params))
  const paymentMethod = useAppSelector((state) =>
    selectChosenPaymentMethod(state, params?.listingId ?? ''),
  )
  // The chosen method must have an entry in paymentMethods, or this destructuring throws while
  // rendering. The hint itself is optional, and its text is left out when there is none.
  const { savedCardHint } = paymentMethods[paymentMethod]
  const [cardHolder, setCardHolder] = useState('')
  const [entry, setEntry] = useState({ complete: false, postalCode: '' })
  const [isSaving, setIsSaving] = useState(false)
  // Kept apart from isSaving because success doesn't close the form at once: the effect below acts
  // on it when the form has focus.
  const [isSaved, setIsSaved] = useState(false)
  const isStillFocused = useIsStillFocused()

  // Ends the saving state first, so the button works again and the loader goes away. A focused
  // form shows a dialog with title and reason; otherwise both become a single line of toast. The
  // trim matters when either is empty: title "" and reason "Declined" would give " Declined", and
  // becomes "Declined".
  function showError(reason = '', title: string = outcome('failure_message')) {
    setIsSaving(false)
    if (isStillFocused()) void showDialog(title, reason)
    else showErrorToast(`${title} ${reason}`.trim())
  }

  // Disables the button and shows the loader until a result arrives. Without a token nothing is
  // dispatched, and the form stays open with its entries for another try.
  async function save() {
    setIsSaving(true)
    // The service has to be started with this account's key before the token is created, since the
    // token comes from the object that this call returns.
    const payments = await startPaymentService(accountKey)
    const { tokenId, last4 } = await payments.createCardToken(cardHolder, entry.postalCode)
    if (!tokenId)
      return showError(localized('account_edit.payments.credits.add_credit_card_add_failed'))
    // By then, the user may have left the form, or opened that of another booking above it.
    const stop = AddNewCreditCardSubject$.subscribe(
      ({ cardToken, success, message, isUnconfirmed }) => {
        // The subject is shared, so results for other tokens pass by. The first match ends the
        // subscription. Leaving the form doesn't end it, which is why a failure can still be
        // reported as a toast afterwards.
        if (cardToken !== tokenId) return
        stop()
        // An unconfirmed result passes an empty title, so only its message is shown. For other
        // failures, undefined lets the default failure title apply.
        if (!success) return showError(message, isUnconfirmed ? '' : undefined)
        // The success dialog appears only over the focused form, but isSaved is set in both cases,
        // so the form closes even if no dialog was shown.
        if (isStillFocused()) void showDialog('', outcome('success_message'))
        setIsSaving(false)
        setIsSaved(true)
      },
    )
    // Dispatched after subscribing, so that even a result published at once finds its listener.
    // Only the token, the last four digits and the booking id go into the action, not the holder's
    // name or the postal code.
    dispatch(addNewCreditCardRequest({ cardToken: tokenId, last4, bookingId: params?.bookingId }))
  }

  // Going back is tied to focus because another screen may lie on top when the result arrives, and
  // that one must not be closed in place of this form.
  useRunWhileFocused(() => {
    if (isSaved) GoBack()
  }, [isSaved])

  // Saving needs a name that isn't empty, a complete card entry and no save under way. The last
  // condition keeps a second press from creating another token for the same card.
  return (
    <ScreenContainer edges={['bottom']}>
      <KeyboardAvoidingScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        {savedCardHint && <Text style={styles.hint}>{localized(savedCardHint)}</Text>}
        <CardFieldLabel labelText={label('card_holder_name')} />
        <Input
          aria-label={label('card_holder_name')}
          value={cardHolder}
          onChange={setCardHolder}
          placeholder={label('card_holder_name')}
          autoComplete="name"
          textContentType="name"
          autoCorrect={false}
          textInputContainerStyle={styles.name}
          testID={resolveTestID(ids.cardHolderNameInput)}
        />
        <CardFieldLabel labelText={label('number')} style={styles.second} />
        <CardField
          onChange={setEntry}
          placeholders={{
            number: label('number'),
            expiration: label('expiration'),
            cvc: label('cvc'),
            postalCode: label('zip_code'),
          }}
        />
        <PrimaryButton
          disabled={!cardHolder || !entry.complete || isSaving}
          onPress={save}
          containerStyle={styles.save}
          testID={resolveTestID(ids.saveCreditCard)}
        >
          {localized('account_edit.payments.credits.add_credit_card.confirm_button_title')}
        </PrimaryButton>
      </KeyboardAvoidingScrollView>
      {isSaving && <ScreenLoader />}
    </ScreenContainer>
  )
}

/**
 * The asterisk marks a required field and is part of the visible label only; the name input gets
 * its accessible label separately, without it.
 */
const CardFieldLabel = ({ labelText, style }: { labelText: string; style?: object }) => (
  <Text style={[styles.label, style]}>
    {labelText}
    <Text style={styles.required}> *</Text>
  </Text>
)

/**
 * The second label's top margin sets the card details apart from the name above them.
 */
const styles = StyleSheet.create({
  content: { paddingVertical: 24, paddingHorizontal: 16 },
  hint: { ...typography.body2, marginBottom: 8 },
  label: { ...legacyTheme.corvantiaTypography.Medium, marginBottom: 6 },
  name: { minHeight: 46 },
  second: { marginTop: 28 },
  required: { color: colorTokens.purple600 },
  save: { marginTop: 16 },
})
