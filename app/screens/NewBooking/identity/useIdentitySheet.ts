/*
 * Links the store to the platform's identity sheet: a session arriving in the store becomes an
 * open sheet, and its outcome comes back as local state for the screen. A completed sheet says
 * only that the guest went through the steps, so the verdict is left to the polling.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { useDispatch } from 'react-redux'
import { reportFailure } from 'app/analytics/reportFailure'
import { whileMounted } from 'app/basics/whileMounted'
import { appImages } from 'app/components/images/appImages'
import { presentIdentitySheet } from 'app/platform/accounts/identitySheet'
import type { IdentitySheetStatus } from 'app/platform/accounts/identitySheetStatus'
import { pollIdentitySessionRequest } from 'app/records/bookingInProgress/bookingDetailsSlice'
import { selectNewIdentitySession } from 'app/records/bookingInProgress/newBookingSelectors'
import { FLOW_COMPLETED } from 'app/screens/NewBooking/identityChecks'
import { useAppSelector } from 'app/session/useAppSelector'

/** Opens the sheet for each new session, and starts polling the result once the guest has completed it. */
export function useIdentitySheet(listingId: string) {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const session = useAppSelector((state) => selectNewIdentitySession(state, listingId))
  const [isOpen, setIsOpen] = useState(false)
  const [status, setStatus] = useState<IdentitySheetStatus>()

  useEffect(() => {
    // Another screen may be focused by now, perhaps with an identity check of its own.
    if (!session || !navigation.isFocused()) return
    // Focus is read when the effect runs and isn't a dependency, so regaining it doesn't by itself
    // present the sheet for an older session.
    const { id = '', ephemeralKeySecret = '' } = session
    return whileMounted(async (isMounted) => {
      setIsOpen(true)
      // Takes away the message of the previous attempt, such as `FlowCanceled`, while the new
      // sheet is up.
      setStatus(undefined)
      // A rejection becomes a status, so the lines below still run. Otherwise `isOpen` would stay
      // true and the button disabled.
      const result = await presentIdentitySheet(id, ephemeralKeySecret, appImages.logo).catch(
        (error: unknown): IdentitySheetStatus => {
          reportFailure('presentIdentitySheet', error)
          return 'FlowFailed'
        },
      )
      // Once the screen is gone, the result is dropped: no state is set and no polling starts.
      if (!isMounted()) return
      setIsOpen(false)
      setStatus(result)
      if (result === FLOW_COMPLETED) dispatch(pollIdentitySessionRequest({ listingId }))
    })
  }, [session, navigation, dispatch, listingId])

  return { isOpen, status }
}
