import { useState } from 'react'
import { Keyboard } from 'react-native'
import { useDisintermediationConfig } from 'app/analytics/useExperimentValues'
import { openGenericSheet } from 'app/components/sheets/genericSheet'
import { useGate } from 'app/platform/experiments/useExperiments'
import { BookingObjectStates } from 'app/records/bookings/bookingStates'
import { doesContainEmail, doesContainPhoneNumber } from './contactDetails'
import { DisintermediationBottomSheet } from './DisintermediationBottomSheet'
import { useDisintermediationAnalytics } from './useDisintermediationAnalytics'

/** Once a booking is settled, its two sides may exchange what they like. */
const settledStates: string[] = [
  BookingObjectStates.Active,
  BookingObjectStates.Executed,
  BookingObjectStates.HostUpdateRequested,
  BookingObjectStates.GuestUpdateRequested,
]

/** Keeps contact details out of the messages about a booking that is not settled yet. */
export function useSendDecision(bookingId: string, bookingState: string) {
  const isChecked = !settledStates.includes(bookingState)
  const isEmailBlocked = useGate('disintermediation_gate') && isChecked
  const isPhoneWarned = useGate('contact_info_warning_gate') && isChecked
  const { emailRegex } = useDisintermediationConfig()
  const analytics = useDisintermediationAnalytics(bookingId)
  const [isBlocked, setIsBlocked] = useState(false)
  const [wasWarned, setWasWarned] = useState(false)
  const [isWarningOpen, setIsWarningOpen] = useState(false)

  return {
    /** An address has kept a text from being sent, is still there, and is still forbidden. */
    isBlocked: isBlocked && isEmailBlocked,
    isWarningOpen,
    closeWarning() {
      setIsWarningOpen(false)
      analytics.TrackPhoneWarningDismissTap()
    },
    checkChangedText(text: string) {
      if (isBlocked && !doesContainEmail(text, emailRegex)) setIsBlocked(false)
    },
    /** Tells whether the text may be sent; if not, the user is told why. */
    mayBeSent(text: string) {
      if (isEmailBlocked && doesContainEmail(text, emailRegex)) {
        setIsBlocked(true)
        Keyboard.dismiss()
        openGenericSheet(<DisintermediationBottomSheet bookingId={bookingId} />, {
          showHandle: false,
          roundedTopCorners: true,
        })
        analytics.TrackEmailDisintermediationShown()
        return false
      }
      // One warning is enough: whoever sends the text again means it.
      if (isPhoneWarned && !wasWarned && doesContainPhoneNumber(text)) {
        setWasWarned(true)
        setIsWarningOpen(true)
        analytics.TrackPhoneWarningShown()
        return false
      }
      return true
    },
  }
}
