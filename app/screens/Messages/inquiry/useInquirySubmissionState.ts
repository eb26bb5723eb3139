/*
 * Connects the second step to the form stored under the inquiry's key, and decides when it can be
 * sent and which error to show. Typing updates the form's values, and sending dispatches
 * `postInquiry` without waiting for it. The outcome comes back through the form: failure flags
 * drive the message and the retry after a reconnect, while a saved form triggers the follow-up
 * that leaves the screen.
 */
import { useFocusEffect, useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { useDispatch } from 'react-redux'
import { MessageHostFormLoaded } from 'app/analytics/listingEvents'
import { localized } from 'app/i18n/localized'
import { titled } from 'app/navigation/screenPresets'
import { selectInquiry } from 'app/records/bookingInProgress/inquirySlice'
import { getInquiryKey, type InquiryValues } from 'app/records/bookingInProgress/messageForms'
import { useHasStartPassed } from 'app/records/bookingInProgress/useHasStartPassed'
import { useBookingStep } from 'app/records/bookingInProgress/useNewBooking'
import { findInquiry, getEarlierInquiries, postInquiry } from 'app/screens/Messages/inquiryWorkers'
import type { MessagesParams } from 'app/screens/Messages/messagesParams'
import { useFormValues } from 'app/services/forms/useForm'
import { useAttempt } from 'app/services/server/useAttempt'
import { useRetryOnReconnect } from 'app/services/server/useRetryOnReconnect'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { useInquirySentFollowUp } from './useInquirySentFollowUp'

/**
 * Compared with the raw length, so 500 characters are accepted and the change to 501 is ignored.
 */
const MAX_CHARACTERS = 500
/**
 * Compared with the trimmed length: "  Hi  " has 6 characters but counts as 2, which keeps the
 * button disabled.
 */
const MIN_CHARACTERS = 5

/** The form of an inquiry's second step, and its submission. */
export function useInquirySubmissionState() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { listingId } = useRoute<RouteProp<MessagesParams, 'MessageHostSubmissionScreen'>>().params
  const { isPricing } = useAppSelector((state) => selectInquiry(state, listingId))
  // The profile may not be there yet, hence the `{}`. Organization and profession from it are what
  // the form is given to start from.
  const { organization = '', profession = '' } = useAppSelector(profilesMeSelector) ?? {}
  const stored: InquiryValues = { introMessage: '', organization, profession }
  const key = getInquiryKey(listingId)
  const form = useFormValues(key, stored)
  const { values, updateValues, isSubmitting, hasPendingSave } = form
  useAttempt(key, values.introMessage)
  const listing = useBookingStep(listingId)
  const { use_type: useType, ownerFirstName } = listing
  const headerTitleLabel = `${localized('host_messages.booking_progress_view.label')} ${ownerFirstName ?? ''}`

  useEffect(() => {
    // Runs again when the label changes, for instance once the host's first name is known.
    navigation.setOptions(titled(headerTitleLabel))
  }, [navigation, headerTitleLabel])
  useFocusEffect(
    useCallback(() => void MessageHostFormLoaded({ listingId, useType }), [listingId, useType]),
  )

  useEffect(() => void dispatch(getEarlierInquiries({ listingId })), [dispatch, listingId])
  const hasFailed = form.hasSubmitFailed || form.submitError !== ''
  // An edit clears `submitError`. One from before this visit may be about other terms.
  const [earlierError, setEarlierError] = useState(form.submitError)
  // Holds the error after an edit has cleared `submitError`. If the visit starts with error A,
  // this stays empty; an edit clears A and with it `earlierError`; a later error B is then stored
  // and remains through further edits. Both setters run during rendering, which React allows
  // because each condition turns false once its update is applied.
  const [lastError, setLastError] = useState('')
  if (earlierError && !form.submitError) setEarlierError('')
  if (form.submitError && !earlierError && form.submitError !== lastError) {
    setLastError(form.submitError)
  }
  // The inquiry may have been stored, though its response was lost with the connection.
  useRetryOnReconnect(hasFailed, () => void dispatch(findInquiry({ listingId })))
  useInquirySentFollowUp()
  const hasStartPassed = useHasStartPassed(listingId)

  return {
    listing,
    values,
    hasStartPassed,
    isSendMessageButtonDisabled:
      values.introMessage.trim().length < MIN_CHARACTERS ||
      hasStartPassed ||
      isPricing ||
      hasPendingSave,
    /** Disables the fields: changes would not be sent any more. */
    isSubmitting,
    /** Stays until the next attempt, even if the guest edits the form. */
    showInquiryFailedMessage: hasFailed,
    inquiryErrorMessage: lastError,
    /** Ignores a text that is too long, instead of truncating it. */
    changeIntroMessage: (introMessage: string) =>
      void (introMessage.length <= MAX_CHARACTERS && updateValues({ introMessage })),
    changeOrganization: (organization: string) => updateValues({ organization }),
    changeProfession: (profession: string) => updateValues({ profession }),
    // Sends only the id, so the text has to be in the stored form by then; `hasPendingSave` also
    // blocks the button.
    sendMessage: () => void dispatch(postInquiry({ listingId })),
  }
}
