import { call, put, race, select, take } from 'typed-redux-saga'
import { MessageHostSendMessageAction } from 'app/analytics/listingEvents'
import { selectActiveListing } from 'app/screens/Listing/listingSelectors'
import { selectInquiryDates } from 'app/screens/NewBooking/newBookingSelectors'
import { getBookingPricing } from 'app/screens/NewBooking/reviewPricingSlice'
import { worker } from 'app/services/state/worker'
import { envSelector } from 'app/session/envSelectors'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { ssoIdSelector } from 'app/session/userSelectors'
import {
  getInquiryPricingFailure,
  getInquiryPricingSuccess,
  postInquiryFailure,
  postInquirySuccess,
  resetInquiryState,
} from './inquirySlice'
import { combineInquiryData, type InquiryBody } from './messagePayloads'
import { inquiryMessagesApi } from './messagesRequests'
import { selectInquiryState } from './messagesSelectors'

/** What both the quote and the inquiry are made of. */
function* readInquiry() {
  const listing = yield* select(selectActiveListing)
  const inquiry = yield* select(selectInquiryState)
  const ssoId = (yield* select(ssoIdSelector)) ?? ''
  const schedule = yield* select(selectInquiryDates)
  const { google } = yield* select(envSelector)
  const body = combineInquiryData({
    ...inquiry,
    hostId: listing.ownerId,
    ssoId,
    listingId: listing._id,
    listingUseType: listing.use_type,
    schedule,
    gaClientId: google?.google_analytics_token ?? '',
  })
  return { listing, inquiry, ssoId, schedule, body }
}

/** Nothing once the guest has left the listing: a late answer says nothing about the next inquiry. */
function* ask(body: InquiryBody, quote = false) {
  const { answer } = yield* race({
    answer: call(inquiryMessagesApi.postInquiryApi, body, quote),
    left: take(resetInquiryState),
    // A booking of the same days keeps its price in the same place.
    ...(quote && { newer: take(getBookingPricing) }),
  })
  return answer
}

export const getInquiryPricingWorker = worker(
  'getInquiryPricingWorker',
  function* () {
    const { body } = yield* call(readInquiry)
    const answer = yield* ask(body, true)
    yield* put(answer ? getInquiryPricingSuccess(answer.data ?? {}) : getInquiryPricingFailure())
  },
  () => getInquiryPricingFailure(),
)

export const postInquiryWorker = worker(
  'postInquiryRequest',
  function* () {
    const { listing, inquiry, ssoId, schedule, body } = yield* call(readInquiry)
    const answer = yield* ask(body)
    if (!answer) return
    const { data } = answer
    if (!data) {
      yield* put(postInquiryFailure())
      return
    }
    const profile = yield* select(profilesMeSelector)
    MessageHostSendMessageAction({
      listing,
      message: {
        bookingId: data.control_id,
        numOfGuests: inquiry.numOfGuests,
        schedule,
        isFlexible: inquiry.isFlexible,
        activity: inquiry.activity,
        spaceId: listing.parentSpaceId,
        listingId: listing._id,
        ssoId,
      },
      organization: inquiry.organization ?? profile?.organization,
      profession: inquiry.profession ?? profile?.profession,
    })
    yield* put(postInquirySuccess())
  },
  () => postInquiryFailure(),
)
