/*
 * Waits for the inquiry's form to be marked as saved, then takes the guest out of the form, thanks
 * them and clears what they had entered. Both steps call the hook, and the check for focus lets
 * the one in front do the work.
 */
import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useDispatch } from 'react-redux'
import { InquirySentConfirmed } from 'app/analytics/listingEvents'
import { localized } from 'app/i18n/localized'
import { Navigate, TabRoutes } from 'app/navigation/navigationService'
import { showDialog } from 'app/platform/views/dialog'
import { clearCreateBookingFields } from 'app/records/bookingInProgress/clearCreateBookingFields'
import { resetInquiryState } from 'app/records/bookingInProgress/inquirySlice'
import { getInquiryKey } from 'app/records/bookingInProgress/messageForms'
import { chatMenuRoutes } from 'app/screens/Messages/chatMenuRoutes'
import type { MessagesParams } from 'app/screens/Messages/messagesParams'
import { useFormValues } from 'app/services/forms/useForm'
import { addOSTrigger, InAppTriggers } from 'app/session/push'

const thankGuest = () =>
  showDialog(
    localized('toast_messages.success.inquiry.title'),
    localized('toast_messages.success.inquiry.body'),
    [
      {
        text: localized('toast_messages.success.inquiry.button'),
        // Runs when the guest presses the button, not when the dialog appears.
        onPress: () => addOSTrigger('action', InAppTriggers.InquirySent),
      },
    ],
  )

/** Whether the guest has opened the listing from a conversation, and not from a screen above it, such as a board. */
const hasStartedInChat = (routes: { name: string }[] = []) =>
  routes.findLast(({ name }) => !(name in chatMenuRoutes))?.name === 'MessageChatScreen'

/** Closes the form once the inquiry is sent, even if the guest has gone back a step meanwhile. */
export function useInquirySentFollowUp() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { listingId, fromInbox } =
    useRoute<RouteProp<MessagesParams, 'MessageHostSubmissionScreen'>>().params
  const { isSaved } = useFormValues(getInquiryKey(listingId), {})

  // As an effect event it reads the current route and navigation state without making them
  // dependencies, so a change in either does not run it again.
  const finish = useEffectEvent(() => {
    InquirySentConfirmed()
    // Read before `Navigate` below, since the decision depends on the routes that led here.
    const { routes, routeNames = [] } = navigation.getState() ?? {}
    if (fromInbox || hasStartedInChat(routes)) {
      Navigate(TabRoutes.Inbox, { screen: 'MessageThreadsScreen' })
    } else {
      // `routeNames` lists the screens this navigator defines, whether visited or not.
      const hasOwnPage = routeNames.includes('ListingScreenMessages')
      Navigate(hasOwnPage ? 'ListingScreenMessages' : 'ListingScreen', { _id: listingId })
    }
    // Not awaited, so the fields are cleared while the dialog may still be open.
    void thankGuest()
    dispatch(clearCreateBookingFields({ listingId }))
    dispatch(resetInquiryState({ listingId }))
  })
  const isFocused = useIsFocused()
  useEffect(() => {
    if (isFocused && isSaved) finish()
  }, [isFocused, isSaved])
}
