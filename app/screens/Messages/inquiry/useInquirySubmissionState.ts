import { useFocusEffect, useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useCallback, useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { MessageHostFormLoaded } from 'app/analytics/listingEvents'
import { localized } from 'app/i18n/localized'
import type { MessagesParams } from 'app/screens/Messages/messagesParams'
import { useBookingStep } from 'app/screens/NewBooking/useNewBooking'
import {
  postInquiry,
  selectInquiry,
  updateIntroMessage,
  updateOrganization,
  updateProfession,
} from 'app/screens/NewBooking/inquirySlice'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { useInquirySentFollowUp } from './useInquirySentFollowUp'

const MOST_CHARACTERS = 500
const FEWEST_CHARACTERS = 5

/** The guest's words to the host, and their sending. */
export function useInquirySubmissionState() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { listingId } = useRoute<RouteProp<MessagesParams, 'MessageHostSubmissionScreen'>>().params
  const inquiry = useAppSelector((state) => selectInquiry(state, listingId))
  const profile = useAppSelector(profilesMeSelector)
  const listing = useBookingStep(listingId)
  const { use_type: useType, ownerFirstName } = listing
  const headerTitleLabel = `${localized('host_messages.booking_progress_view.label')} ${ownerFirstName ?? ''}`

  useEffect(() => {
    // The navigator's preset draws no title.
    navigation.setOptions({ title: headerTitleLabel, headerTitle: headerTitleLabel })
  }, [navigation, headerTitleLabel])
  useFocusEffect(
    useCallback(() => void MessageHostFormLoaded({ listingId, useType }), [listingId, useType]),
  )

  useInquirySentFollowUp()

  return {
    listing,
    introMessageInputValue: inquiry.introMessage,
    organizationInputValue: inquiry.organization ?? profile?.organization,
    professionInputValue: inquiry.profession ?? profile?.profession,
    isSendMessageButtonDisabled:
      inquiry.introMessage.trim().length < FEWEST_CHARACTERS || inquiry.isSubmitting,
    /** What is typed now would not be sent. */
    isSending: inquiry.isSending,
    showInquiryFailedMessage: inquiry.inquiryFailed,
    /** A text that is too long is refused whole. */
    changeIntroMessage(text: string) {
      if (text.length > MOST_CHARACTERS) return
      dispatch(updateIntroMessage({ listingId, message: text }))
    },
    changeOrganization: (organization: string) =>
      void dispatch(updateOrganization({ listingId, organization })),
    changeProfession: (profession: string) =>
      void dispatch(updateProfession({ listingId, profession })),
    sendMessage: () => void dispatch(postInquiry({ listingId })),
  }
}
