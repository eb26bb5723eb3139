/*
 * Takes the guest through an identity check and reports success to the screen that asked for it.
 * Pressing the button requests a session, `useIdentitySheet` presents the sheet for it and
 * requests the polling, and `useIdentityVerification` turns the polled session into the flags that
 * choose between spinner, button, error and success. Errors can come from the request, the sheet
 * or the polled session, and they are merged into a single code here. Success is reported after a
 * short delay, so the guest has time to read the message.
 */
import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { OutlinedButton } from 'app/components/buttons/OutlinedButton'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { Spinner } from 'app/components/buttons/Spinner'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { AlertText } from 'app/components/text/AlertText'
import { localized, textsUnder } from 'app/i18n/localized'
import { BlueVerified } from 'app/icons/namedIcons'
import { useAnnouncement } from 'app/platform/views/announcement'
import { createIdentitySessionRequest } from 'app/records/bookingInProgress/bookingDetailsSlice'
import {
  selectBookingDetailsError,
  selectCanTryIdentity,
} from 'app/records/bookingInProgress/newBookingSelectors'
import { useNewBooking } from 'app/records/bookingInProgress/useNewBooking'
import { FLOW_COMPLETED, IDV_ERRORS } from 'app/screens/NewBooking/identityChecks'
import { identityResult } from 'app/screens/NewBooking/identityResult'
import type { NewBookingParams } from 'app/screens/NewBooking/newBookingParams'
import { ExternalLinks } from 'app/services/links/externalLinks'
import { useLinking } from 'app/services/links/useLinking'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { useIdentitySheet } from './useIdentitySheet'
import { useIdentityVerification } from './useIdentityVerification'

/** Milliseconds for which the success message is shown. */
const SUCCESS_TIME = 2000

const label = textsUnder('screens.verify_identity')

/** Verifies the guest's identity, and then notifies the screen that has opened this one. */
export function IdentityVerificationScreen() {
  const dispatch = useDispatch()
  const { listingId, askedBy } =
    useRoute<RouteProp<NewBookingParams, 'IdentityVerificationScreen'>>().params
  useNewBooking(listingId)
  const { openIdvSupport, openIdvZendesk } = useLinking()
  const errorMessage = useAppSelector((state) => selectBookingDetailsError(state, listingId))
  const canTryIdentity = useAppSelector((state) => selectCanTryIdentity(state, listingId))
  const sheet = useIdentitySheet(listingId)
  const { isPolling, isSuccessful, showVerifyButton, failureCode, resetFailureCode } =
    useIdentityVerification(listingId)
  // The status of the sheet doesn't count here. After a cancelled sheet the guest sees its
  // message, but the button keeps its first wording and the support button stays away.
  const hasError = !!errorMessage || !!failureCode
  useAnnouncement(isSuccessful && label('verified'))

  // The result opens another screen, so it is sent only while this one is focused.
  const isFocused = useIsFocused()
  useEffect(() => {
    // Losing focus within the two seconds clears the timer, and regaining it starts a full new
    // one. A success that arrives while another screen covers this one is therefore reported two
    // seconds after the guest comes back.
    if (!isSuccessful || !isFocused) return
    const timer = setTimeout(() => identityResult.sendResult(askedBy), SUCCESS_TIME)
    return () => clearTimeout(timer)
  }, [isSuccessful, isFocused, askedBy])

  function verify() {
    // Marks the failed session as past, so its error disappears at once instead of staying until
    // another session arrives.
    resetFailureCode()
    dispatch(createIdentitySessionRequest({ listingId }))
  }

  // The order decides which error wins when there are several. With `canTryIdentity` false and the
  // failure code `under_supported_age`, the request has no error, so the second line returns
  // `retry_not_allowed` and the code is never reached. A status of the sheet such as
  // `FlowCanceled` shows only if nothing else has failed, and a completed or unopened sheet gives
  // an empty code.
  function getError() {
    if (errorMessage) return 'requestFailed'
    if (!canTryIdentity) return 'retry_not_allowed'
    return failureCode || (sheet.status !== FLOW_COMPLETED && sheet.status) || ''
  }

  // While the sheet is open the button stays but is disabled, and during polling the spinner
  // replaces it, so neither state lets the guest ask for a second session. The error is left out
  // after a success, because an old status of the sheet or a request error may still be set.
  return (
    <ScreenContainer edges={['bottom']}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={typography.body2}>{label('description')}</Text>
        <LinkButton onPress={openIdvSupport} containerStyle={styles.link}>
          {label('learn_more')}
        </LinkButton>
        {isPolling && <Spinner />}
        {!isPolling && showVerifyButton && (
          <PrimaryButton
            disabled={sheet.isOpen}
            onPress={verify}
            testID={resolveTestID(testIDs.screens.verifyYourIdentity.verifyIdentityButton)}
          >
            {label(hasError ? 'try_again' : 'verify_button')}
          </PrimaryButton>
        )}
        {hasError && (
          <OutlinedButton onPress={openIdvZendesk}>{label('contact_support')}</OutlinedButton>
        )}
        {isSuccessful && (
          <View role="status" style={styles.verified}>
            <BlueVerified />
            <Text style={typography.body2M}>{label('verified')}</Text>
          </View>
        )}
        {!isSuccessful && <VerificationError code={getError()} />}
      </ScrollView>
    </ScreenContainer>
  )
}

/** The error message for the failure code of the server, or for the status of the sheet. */
function VerificationError({ code }: { code: string }) {
  if (!code) return null
  // The cast only satisfies the type checker, since the code may be any string from the server.
  // One that isn't in the table gets the general text for a failed session.
  const key = IDV_ERRORS[code as keyof typeof IDV_ERRORS] ?? IDV_ERRORS.unknown
  return (
    <View>
      <AlertText style={styles.error}>{localized(key)}</AlertText>
      {code === 'retry_not_allowed' && (
        <LinkButton link={ExternalLinks.SupportPortalLink} textStyle={styles.error}>
          {ExternalLinks.SupportPortalLink}
        </LinkButton>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  content: { gap: 24, padding: 16 },
  link: { alignSelf: 'flex-start' },
  verified: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  error: { ...typography.body2, color: colorTokens.red800 },
})
