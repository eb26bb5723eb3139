/*
 * Collects the activity, the number of guests, the alcohol and age answers and, when they apply,
 * billing and set-up time. Values and setters come from `useBookingDetails`, and errors from a
 * separate validator hook. Pressing Next either scrolls to what is missing or starts the identity
 * check, whose answer arrives in a callback that picks the next screen. The screen itself keeps
 * only whether Next was pressed and where the form and the age block lie.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { StyleSheet, Text, View, type ScrollView } from 'react-native'
import { useSetUpTimeExperiment } from 'app/analytics/useExperimentValues'
import { Input } from 'app/components/fields/Input'
import { NumberInput } from 'app/components/fields/NumberInput'
import { KeyboardAvoidingScrollView } from 'app/components/layout/KeyboardAvoidingScrollView'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { ScreenFooter } from 'app/components/layout/ScreenFooter'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { getRequiredFieldLabel } from 'app/i18n/labels'
import { localized, textsUnder } from 'app/i18n/localized'
import { localizedCount } from 'app/i18n/localizedCount'
import { Navigate, Replace } from 'app/navigation/navigationService'
import { TouchableOpacity } from 'app/platform/views/touchable'
import {
  selectBillingAutoSaved,
  selectReviewPricingDates,
} from 'app/records/bookingInProgress/newBookingSelectors'
import { useBookingStep } from 'app/records/bookingInProgress/useNewBooking'
import { selectBillingAddressData, selectVatAddressData } from 'app/records/fees/feesSelectors'
import { BillingSection } from 'app/screens/NewBooking/billing/BillingSection'
import { EventDetails } from 'app/screens/NewBooking/eventDetails/EventDetails'
import { InstantBookingWarning } from 'app/screens/NewBooking/eventDetails/InstantBookingWarning'
import { identityResult } from 'app/screens/NewBooking/identityResult'
import type { NewBookingParams } from 'app/screens/NewBooking/newBookingParams'
import { StepButton } from 'app/screens/NewBooking/StepButton'
import { useIdentityCheck } from 'app/screens/NewBooking/useIdentityCheck'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { AgeVerification } from './AgeVerification'
import { SetUpTime } from './SetUpTime'
import { SlidingYesNoControl } from './SlidingYesNoControl'
import { useBookingDetails, useBookingDetailsValidator } from './useBookingDetails'
import { useBookingDetailsEvents } from './useBookingDetailsEvents'

const ids = testIDs.screens.bookingDetails

/** The step in which the guest enters the details of the event. */
export function PlannedEventScreen() {
  const { listingId } = useRoute<RouteProp<NewBookingParams, 'BookingDetailsScreen'>>().params
  const listing = useBookingStep(listingId)
  const details = useBookingDetails(listingId, listing)
  const errors = useBookingDetailsValidator(listingId)
  // Holds back the messages for empty fields until the first attempt to go on. It is not set back,
  // so from then on the messages follow the validator as the guest types.
  const [isNextPressed, setIsNextPressed] = useState(false)
  const scrollRef = useRef<ScrollView>(null)
  // Positions are kept in refs because only `submit` reads them, and a layout change needn't
  // render the screen again. `onLayout` measures from the parent: `formTop` within the scrolled
  // content, `ageTop` within the form.
  const formTop = useRef(0)
  const ageTop = useRef(0)
  const isSetUpTimeShown = useSetUpTimeExperiment()
  const isBillingShown = useIsBillingShown(listingId)
  // Has to exist before the identity check below, whose callback registers a listener through it.
  const expectIdentity = identityResult.useResultListener()
  // Runs once it is known whether the guest must be verified. If not, the host rules open on top
  // of this step, and going back leads here again.
  const { checkIdentityNeeded, isChecking } = useIdentityCheck(listingId, (isNeeded) => {
    if (!isNeeded) return Navigate('HostRulesScreen', { listingId })
    // Replaces the identity screen, so that a verified guest doesn't go back to it.
    const askedBy = expectIdentity(() => Replace('HostRulesScreen', { listingId }))
    // `askedBy` is what registering the listener returned, so the listener has to be registered
    // before the identity screen opens.
    Navigate('IdentityVerificationScreen', { listingId, askedBy })
  })
  useBookingDetailsEvents(listingId, isSetUpTimeShown)

  // A count of 0 is passed to the input as empty text, so the placeholder with the listing's own
  // guest number appears instead of a zero.
  const { numberOfPeople } = details

  // Goes on only without field errors and without a missing age confirmation.
  // `checkIdentityNeeded` does the navigating through its callback, so nothing more happens here
  // after a valid press.
  function submit() {
    // Set before the checks, so that a refused press also reveals the messages.
    setIsNextPressed(true)
    if (!errors.hasErrors && !details.lacksAgeVerification) return checkIdentityNeeded()
    // The first error may be scrolled out of view.
    const y = formTop.current + (errors.hasErrors ? 0 : ageTop.current)
    scrollRef.current?.scrollTo({ y, animated: true })
  }

  // Looks up texts under one prefix. The number field uses the same text twice: marked as required
  // in its title, and plain as its accessible name.
  const label = textsUnder('screens.booking_details.label')
  // Covers loading details as well as the running identity check, so a second press can't start
  // another check in the meantime.
  const isBusy = details.isLoading || isChecking
  // `keyboardShouldPersistTaps` lets a button react to the first tap while the keyboard is open.
  // The alcohol question and the age confirmation depend on separate flags, so either can appear
  // without the other. The activity error also shows before Next is pressed when
  // `errors.isMatched` is set, unlike the other field errors.
  return (
    <ScreenContainer edges={['bottom']}>
      <KeyboardAvoidingScrollView
        scrollRef={scrollRef}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        renderFooter={() => (
          <ScreenFooter>
            <StepButton
              listingId={listingId}
              loading={isBusy}
              spinnerColor={colorTokens.baseWhite}
              disabled={isBusy}
              onPress={submit}
              testID={resolveTestID(ids.bookingDetailsNextButton)}
            >
              {localized('components.next_button')}
            </StepButton>
          </ScreenFooter>
        )}
      >
        <InstantBookingWarning listingId={listingId} />
        <EventDetails listingId={listingId} disableSalesTax small />
        <View
          onLayout={({ nativeEvent }) => void (formTop.current = nativeEvent.layout.y)}
          style={styles.form}
        >
          <Text role="heading" aria-level={2} style={typography.headline2M}>
            {localized('screens.booking_details_v2.details_title')}
          </Text>
          <ActivityField
            listingId={listingId}
            planning={details.planning}
            hasError={errors.isMatched || (errors.planning && isNextPressed)}
          />
          <NumberInput
            value={numberOfPeople || ''}
            onChange={details.setNumberOfPeople}
            decimals={0}
            maxLength={6}
            title={getRequiredFieldLabel(label('how_many_will_attend'))}
            aria-label={label('how_many_will_attend')}
            placeholder={localizedCount(
              'screens.booking_details_v2.placeholder.how_many_will_attend',
              listing.number_guests,
            )}
            hasError={errors.numberOfPeople && isNextPressed}
            errorMessage={localized('screens.booking_details.error_message.number_of_attendees')}
            testID={resolveTestID(ids.numberOfPeopleInput)}
          />
          {!details.isDrinkingAgeRestricted && (
            <SlidingYesNoControl
              label={label('alcohol_consumption')}
              value={details.alcoholConsumed}
              onChange={details.updateAlcohol}
              testID={resolveTestID(testIDs.components.yesNo.yesNoContainer)}
            />
          )}
          {details.isAgeVerifiedRequired && (
            <View onLayout={({ nativeEvent }) => void (ageTop.current = nativeEvent.layout.y)}>
              <AgeVerification
                listingId={listingId}
                hasError={details.lacksAgeVerification && isNextPressed}
              />
            </View>
          )}
          {isBillingShown && <BillingSection listingId={listingId} />}
          {isSetUpTimeShown && (
            <SetUpTime value={details.setUpTimeEnabled} onToggle={details.updateSetUpTime} />
          )}
        </View>
      </KeyboardAvoidingScrollView>
    </ScreenContainer>
  )
}

/**
 * `planning` is the text of the chosen activity. While it is empty the placeholder shows, and the
 * button's label leaves it out.
 */
type ActivityProps = { listingId: string; planning: string; hasError: boolean }

/** Looks like an input, but is a button that opens the list of activities. */
function ActivityField({ listingId, planning, hasError }: ActivityProps) {
  const title = localized('screens.booking_details.label.what_are_you_planning')
  const error = localized('screens.booking_details.select_activity.input.error')
  // The input only provides the looks: it is hidden from screen readers, skipped by the Tab key
  // and lets touches through. The transparent button stretched over it takes the press. Its label
  // therefore has to repeat what the input shows, joining the title, the activity and the error
  // and dropping whichever is empty or false.
  return (
    <View>
      <View aria-hidden style={styles.untouchable}>
        <Input
          editable={false}
          tabIndex={-1}
          value={planning}
          title={getRequiredFieldLabel(title)}
          placeholder={localized('screens.booking_details.placeholder.what_are_you_planning')}
          hasError={hasError}
          errorMessage={error}
          textInputContainerStyle={styles.picked}
          testID={resolveTestID(ids.whatAreYouPlanningInput)}
        />
      </View>
      <TouchableOpacity
        role="button"
        aria-label={[title, planning, hasError && error].filter(Boolean).join(' ')}
        onPress={() => Navigate('SelectActivityScreen', { listingId })}
        style={StyleSheet.absoluteFill}
        testID={resolveTestID(ids.whatAreYouPlanningButton)}
      />
    </View>
  )
}

/** Guests without a billing or VAT address see the billing section, also after their choice was saved. */
function useIsBillingShown(listingId: string) {
  const billing = useAppSelector(selectBillingAddressData)
  const vat = useAppSelector(selectVatAddressData)
  // Saving an address fills the profile, which alone would make the section vanish while the guest
  // is still on this step. This flag keeps it in place.
  const isAutoSaved = useAppSelector((state) => selectBillingAutoSaved(state, listingId))
  const hasDays = useAppSelector((state) => selectReviewPricingDates(state, listingId)).length > 0
  // Both profiles must be objects without keys. One filled profile is enough to make this false,
  // and then only an automatic save still shows the section.
  const hasNone = [billing, vat].every((profile) => Object.keys(profile).length === 0)
  // Without a selected day the section stays hidden, whatever the profiles hold.
  return hasDays && (isAutoSaved || hasNone)
}

const styles = StyleSheet.create({
  form: { gap: 24, padding: 16, paddingBottom: 32 },
  untouchable: { pointerEvents: 'none' },
  picked: { backgroundColor: colorTokens.baseWhite },
})
