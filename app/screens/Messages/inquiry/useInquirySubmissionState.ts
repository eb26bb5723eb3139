import {
  StackActions,
  useFocusEffect,
  useNavigation,
  useRoute,
  type RouteProp,
} from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent } from 'react'
import { useDispatch } from 'react-redux'
import { InquirySentConfirmed, MessageHostFormLoaded } from 'app/analytics/listingEvents'
import { localized } from 'app/i18n/localized'
import { Dispatch, Navigate } from 'app/navigation/navigationService'
import { showDialog } from 'app/platform/views/dialog'
import { addOSTrigger, InAppTriggers } from 'app/screens/Account/push'
import { selectActiveListing } from 'app/screens/Listing/listingSelectors'
import {
  postInquiry,
  resetInquiryState,
  updateIntroMessage,
  updateOrganization,
  updateProfession,
} from 'app/screens/Messages/inquirySlice'
import type { MessagesParams } from 'app/screens/Messages/messagesParams'
import { selectInquiryState } from 'app/screens/Messages/messagesSelectors'
import { clearCreateBookingFields } from 'app/screens/NewBooking/clearCreateBookingFields'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'

const MOST_CHARACTERS = 500
const FEWEST_CHARACTERS = 5

const thankGuest = () =>
  showDialog(
    localized('toast_messages.success.inquiry.title'),
    localized('toast_messages.success.inquiry.body'),
    [
      {
        text: localized('toast_messages.success.inquiry.button'),
        onPress: () => addOSTrigger('action', InAppTriggers.InquirySent),
      },
    ],
  )

/** The guest's words to the host, and what follows once they are sent. */
export function useInquirySubmissionState() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { params } = useRoute<RouteProp<MessagesParams, 'MessageHostSubmissionScreen'>>()
  const inquiry = useAppSelector(selectInquiryState)
  const profile = useAppSelector(profilesMeSelector)
  const { _id: listingId, use_type: useType, ownerFirstName } = useAppSelector(selectActiveListing)
  const headerTitleLabel = `${localized('host_messages.booking_progress_view.label')} ${ownerFirstName ?? ''}`

  useEffect(() => {
    // The navigator's preset draws no title.
    navigation.setOptions({ title: headerTitleLabel, headerTitle: headerTitleLabel })
  }, [navigation, headerTitleLabel])
  useFocusEffect(
    useCallback(() => void MessageHostFormLoaded({ listingId, useType }), [listingId, useType]),
  )

  const finish = useEffectEvent(() => {
    InquirySentConfirmed()
    if (params?.fromInbox) Dispatch(StackActions.popToTop())
    else Navigate('ListingScreen', { _id: listingId })
    void thankGuest()
    dispatch(clearCreateBookingFields())
    dispatch(resetInquiryState())
  })
  // The guest may have gone back while it was sent: then it is finished at the return.
  useEffect(() => {
    if (inquiry.inquirySuccess) finish()
  }, [inquiry.inquirySuccess])

  return {
    introMessageInputValue: inquiry.introMessage,
    organizationInputValue: inquiry.organization ?? profile?.organization,
    professionInputValue: inquiry.profession ?? profile?.profession,
    isSendMessageButtonDisabled:
      inquiry.introMessage.trim().length < FEWEST_CHARACTERS || inquiry.isSubmitting,
    showInquiryFailedMessage: inquiry.inquiryFailed,
    /** A text that is too long is refused whole. */
    changeIntroMessage(text: string) {
      if (text.length <= MOST_CHARACTERS) dispatch(updateIntroMessage(text))
    },
    changeOrganization: (text: string) => void dispatch(updateOrganization(text)),
    changeProfession: (text: string) => void dispatch(updateProfession(text)),
    sendMessage: () => void dispatch(postInquiry()),
  }
}
