import { useState } from 'react'
import { useDisintermediationConfig } from 'app/analytics/useExperimentValues'
import { openGenericSheet } from 'app/components/sheets/genericSheet'
import { useGate } from 'app/platform/experiments/useExperiments'
import { BookingObjectStates } from 'app/records/bookings/bookingStates'
import { doesContainEmail, doesContainPhoneNumber } from './contactDetails'
import { DisintermediationBottomSheet } from './DisintermediationBottomSheet'
import { useDisintermediationAnalytics } from './useDisintermediationAnalytics'

/** In these states guest and host may exchange contact details. */
const settledStates: string[] = [
  BookingObjectStates.Active,
  BookingObjectStates.Executed,
  BookingObjectStates.HostUpdateRequested,
  BookingObjectStates.GuestUpdateRequested,
]

/** Until a booking is settled, blocks e-mail addresses in its messages, and warns about phone numbers. */
export function useContactDetailsCheck(bookingId: string, bookingState: string) {
  const isChecked = !settledStates.includes(bookingState)
  const shouldBlockEmails = useGate('disintermediation_gate') && isChecked
  const shouldWarnOfPhones = useGate('contact_info_warning_gate') && isChecked
  const { emailRegex } = useDisintermediationConfig()
  const analytics = useDisintermediationAnalytics(bookingId)
  const [isBlocked, setIsBlocked] = useState(false)
  const [wasWarned, setWasWarned] = useState(false)
  const [isWarningOpen, setIsWarningOpen] = useState(false)

  return {
    /** The text was blocked for an e-mail address, which it still contains, and which is still not allowed. */
    isBlocked: isBlocked && shouldBlockEmails,
    isWarningOpen,
    closeWarning() {
      setIsWarningOpen(false)
      analytics.TrackPhoneWarningDismissTap()
    },
    checkChangedText(text: string) {
      if (isBlocked && !doesContainEmail(text, emailRegex)) setIsBlocked(false)
    },
    /** Returns whether the text may be sent. If not, the user sees the reason. */
    mayBeSent(text: string) {
      if (shouldBlockEmails && doesContainEmail(text, emailRegex)) {
        setIsBlocked(true)
        openGenericSheet(<DisintermediationBottomSheet bookingId={bookingId} />, {
          showHandle: false,
          roundedTopCorners: true,
        })
        analytics.TrackEmailDisintermediationShown()
        return false
      }
      // Warns only once: a user who sends the text again does so on purpose.
      if (shouldWarnOfPhones && !wasWarned && doesContainPhoneNumber(text)) {
        setWasWarned(true)
        setIsWarningOpen(true)
        analytics.TrackPhoneWarningShown()
        return false
      }
      return true
    },
  }
}
