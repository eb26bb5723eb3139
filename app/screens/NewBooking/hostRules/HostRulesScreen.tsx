/*
 * Guides the guest through the step before checkout: write a message, read the rules, tick the
 * box, continue. The screen owns just one piece of state, the text of the terms that were
 * accepted, and derives the tick from it. The message goes through the store instead, where the
 * footer picks it up. The footer opens the way to checkout once both are present, and records the
 * agreement before it navigates.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { HostRulesAnalytics } from 'app/analytics/bookingEvents'
import { KeyboardAvoidingScrollView } from 'app/components/layout/KeyboardAvoidingScrollView'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { ScreenFooter } from 'app/components/layout/ScreenFooter'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { agreeToAcceptanceAgreement } from 'app/records/bookingInProgress/hostRulesSlice'
import { selectBookingUseMessage } from 'app/records/bookingInProgress/newBookingSelectors'
import { selectIsGuestSEPRequired } from 'app/records/bookingInProgress/quoteSelectors'
import { useBookingStep } from 'app/records/bookingInProgress/useNewBooking'
import { describeRules } from 'app/records/listings/hostRules'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import type { NewBookingParams } from 'app/screens/NewBooking/newBookingParams'
import { StepButton } from 'app/screens/NewBooking/StepButton'
import { useStepEvent } from 'app/screens/NewBooking/useStepEvent'
import { useAppSelector } from 'app/session/useAppSelector'
import { typography } from 'app/theme/typography'
import { AcceptTerms } from './AcceptTerms'
import { HostMessage } from './HostMessage'
import { Rules } from './Rules'

/** The guest writes to the host and accepts the rules of the space. */
export function HostRulesScreen() {
  const { listingId } = useRoute<RouteProp<NewBookingParams, 'HostRulesScreen'>>().params
  const listing = useBookingStep(listingId)
  const mentionEventPolicy = useAppSelector((state) => selectIsGuestSEPRequired(state, listingId))
  // If the terms have changed since the guest accepted them, they have to be accepted again.
  const terms = `${describeRules(listing)} ${mentionEventPolicy}`
  // The empty string means that nothing is accepted. It can't equal terms, which contain at least
  // a space and the text of the flag, such as " false".
  const [acceptedTerms, setAcceptedTerms] = useState('')
  // Derived on each render rather than stored, so no effect is needed to reset it. After accepting
  // "No smoking false", a change to "No smoking true" unticks the box, and a change back ticks it
  // again.
  const isSelected = acceptedTerms === terms
  useStepEvent(listingId, HostRulesAnalytics)
  // onToggle gets the value before the tap: true clears the acceptance, and false stores the terms
  // as they are at that moment. The footer is rendered by a callback, so it receives the tick as a
  // prop of the current render.
  return (
    <ScreenContainer edges={['bottom']}>
      <KeyboardAvoidingScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        renderFooter={() => (
          <HostRulesFooter listingId={listingId} listing={listing} isSelected={isSelected} />
        )}
      >
        <View style={styles.introduction}>
          <Text role="heading" aria-level={2} style={typography.headline2M}>
            {localized('screens.host_rules_v2.title.introduce_yourself')}
          </Text>
          <HostMessage listingId={listingId} listing={listing} />
        </View>
        <Rules listingId={listingId} listing={listing} />
        <AcceptTerms
          value={isSelected}
          onToggle={(wasChecked) => setAcceptedTerms(wasChecked ? '' : terms)}
          mentionEventPolicy={mentionEventPolicy}
        />
      </KeyboardAvoidingScrollView>
    </ScreenContainer>
  )
}

type FooterProps = { listingId: string; listing: ListingDetails; isSelected: boolean }

/**
 * Selects the message itself, so HostRulesScreen does not have to pass it on or subscribe to each
 * keystroke.
 */
function HostRulesFooter({ listingId, listing, isSelected }: FooterProps) {
  const dispatch = useDispatch()
  const message = useAppSelector((state) => selectBookingUseMessage(state, listingId))

  function submit() {
    // Dispatched before navigating, so the agreement is already on its way through the store when
    // checkout opens. It holds the description of the rules without the event policy flag, which
    // only serves the comparison in the screen. The button is enabled only while the accepted
    // terms equal the current ones, so this describes the rules that were ticked.
    dispatch(agreeToAcceptanceAgreement({ listingId, rules: describeRules(listing) }))
    Navigate('CheckoutScreen', { listingId })
  }

  // Both conditions are needed: a ticked box with an empty message stays disabled, and so does a
  // message without the tick. The message has to be a string, as its length is read directly.
  return (
    <ScreenFooter>
      <StepButton
        listingId={listingId}
        disabled={!isSelected || !message.length}
        onPress={submit}
        testID={resolveTestID(testIDs.screens.hostRules.acceptAndContinueButton)}
      >
        {localized('components.next_button')}
      </StepButton>
    </ScreenFooter>
  )
}

const styles = StyleSheet.create({
  content: { gap: 32, padding: 16, paddingBottom: 32 },
  introduction: { gap: 16 },
})
