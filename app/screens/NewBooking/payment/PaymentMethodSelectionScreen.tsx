/*
 * Lists the guest's cards and lets one be chosen or a new one added for the booking of the listing
 * in the route. A tap on a card applies at once through `useCardChoices`; the button in the footer
 * saves nothing and just goes back. Adding a card runs the payment sheet and leaves the screen by
 * itself if that succeeds. If the cards could not be loaded, a retry appears below the list, and
 * adding a card stays possible.
 */
import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native'
import { Fragment, useEffect } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { ScreenAnalytics } from 'app/analytics/ScreenAnalytics'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { usePressLock } from 'app/components/buttons/usePressLock'
import { Divider } from 'app/components/layout/Divider'
import { useScreenMask } from 'app/components/layout/privacyMask'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { ScreenFooter } from 'app/components/layout/ScreenFooter'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { localized } from 'app/i18n/localized'
import { CreditCardIconNew, ForwardArrowIcon } from 'app/icons/namedIcons'
import { GoBack } from 'app/navigation/navigationService'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { useNewBooking } from 'app/records/bookingInProgress/useNewBooking'
import { selectHaveCardsFailed, getCreditCardsRequest } from 'app/records/cards/cardsSlice'
import type { NewBookingParams } from 'app/screens/NewBooking/newBookingParams'
import { useIsStillFocused } from 'app/services/state/useIsStillFocused'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import { CreditCard } from './CreditCard'
import { useCardChoices } from './useCardChoices'
import { useStripeProvider } from './useStripeProvider'

/** Selects the card that pays for the booking. */
export function PaymentMethodSelectionScreen() {
  const dispatch = useDispatch()
  // A value of this render, used for the analytics effect. The check after the payment sheet needs
  // the focus at that later moment and so uses `useIsStillFocused` instead.
  const isFocused = useIsFocused()
  // The listing comes from the route, so whoever navigates here must pass `listingId`; the hooks
  // below use it to find the right booking.
  const { listingId } =
    useRoute<RouteProp<NewBookingParams, 'PaymentMethodSelectionScreen'>>().params
  useNewBooking(listingId)
  // Independent of the list: cards that are already there stay visible above the failure message.
  const haveFailed = useAppSelector(selectHaveCardsFailed)
  // `chosen` may be missing. The comparison by id then matches no card, and the list shows no
  // selection.
  const { cards, chosen, choose } = useCardChoices(listingId)
  const { initializePaymentSheet } = useStripeProvider(listingId)
  const isStillFocused = useIsStillFocused()
  // The press lock wraps the whole async step, from opening the sheet to going back.
  const add = usePressLock(async () => {
    // The guest can leave this screen while the sheet is still at work. Going back without the
    // focus check would then close whichever screen is on top. The check has to come after the
    // `await`, as its answer may change in the meantime. If the sheet yields a falsy result, the
    // guest stays here and can pick another card.
    if ((await initializePaymentSheet()) && isStillFocused()) GoBack()
  })

  // Depends on the focus rather than on mounting, so the screen is reported again each time the
  // guest returns to it, and not when it loses focus.
  useEffect(() => {
    if (isFocused) ScreenAnalytics('Payment Methods')
  }, [isFocused])
  useScreenMask()

  return (
    <ScreenContainer edges={['bottom']}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" aria-level={2} style={styles.title}>
          {localized('screens.payments.title')}
        </Text>
        <View role="radiogroup" aria-label={localized('screens.payments.title')}>
          {cards.map((card) => (
            <Fragment key={card.id}>
              <CreditCard
                card={card}
                isSelected={card.id === chosen?.id}
                onSelect={() => choose(card)}
              />
              <Divider style={styles.divider} />
            </Fragment>
          ))}
        </View>
        {haveFailed && <LoadFailure onRetry={() => void dispatch(getCreditCardsRequest())} />}
        <TouchableOpacity
          role="button"
          activeOpacity={opacityTokens.active}
          onPress={() => add()}
          style={styles.add}
        >
          <CreditCardIconNew />
          <Text style={styles.addLabel}>{localized('screens.payments.label.add_card')}</Text>
          <ForwardArrowIcon width={8} height={15} />
        </TouchableOpacity>
      </ScrollView>
      <ScreenFooter>
        <PrimaryButton
          onPress={GoBack}
          testID={resolveTestID(testIDs.screens.checkout.checkoutButton)}
        >
          {localized('common.continue')}
        </PrimaryButton>
      </ScreenFooter>
    </ScreenContainer>
  )
}

/**
 * The row for adding a card has the same height, padding and border as an outlined radio button,
 * but it is a plain button outside the radio group, since it is not an option to select.
 */
const styles = StyleSheet.create({
  content: { paddingVertical: 24, paddingHorizontal: 16 },
  title: { ...typography.body2M, marginBottom: 32 },
  divider: { marginVertical: 24 },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 56,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: colorTokens.gray400,
    borderRadius: radiusTokens.rounded4,
  },
  addLabel: { ...typography.body1M, flex: 1 },
})
