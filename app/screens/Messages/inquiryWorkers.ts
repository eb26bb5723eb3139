import { call, put, race, select, take } from 'typed-redux-saga'
import { MessageHostSendMessageAction } from 'app/analytics/listingEvents'
import { reportFailure } from 'app/analytics/reportFailure'
import { NotifyUser } from 'app/components/toasts/NotifyUser'
import { localized } from 'app/i18n/localized'
import { type BookingSchedule, TimeUtils } from 'app/i18n/timeUtils'
import { showDialog } from 'app/platform/views/dialog'
import { bookingsApi } from 'app/records/bookings/bookingsRequests'
import { BookingStatus } from 'app/records/bookings/bookingStates'
import { isRefused } from 'app/records/bookings/hasReached'
import { selectListing } from 'app/records/listings/listingSelectors'
import { aboutListing } from 'app/screens/NewBooking/ofListing'
import { takeBookingLeft } from 'app/screens/NewBooking/takeBookingLeft'
import { selectInquiryDates } from 'app/screens/NewBooking/newBookingSelectors'
import { getBookingPricing } from 'app/screens/NewBooking/reviewPricingSlice'
import { worker } from 'app/services/state/worker'
import { MSG_TYPE_REGULAR } from 'app/services/values/constants'
import { envSelector } from 'app/session/envSelectors'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { spawnForSession } from 'app/session/sessionEnded'
import { ssoIdSelector } from 'app/session/userSelectors'
import {
  getInquiryPricingFailure,
  getInquiryPricingSuccess,
  postInquiryFailure,
  postInquirySuccess,
  resetInquiryState,
  selectInquiry,
  type getInquiryPricing,
  type postInquiry,
} from 'app/screens/NewBooking/inquirySlice'
import { combineInquiryData, type InquiryBody } from './messagePayloads'
import { inquiryMessagesApi } from './messagesRequests'

const writeDays = (schedule: BookingSchedule[] = []) =>
  JSON.stringify(schedule.map(TimeUtils.scheduleToReviewDates))

/** The id of an inquiry that the host has: about the same days, and with the same words. */
async function findInquiry({ items: [{ info }] }: InquiryBody) {
  const { data } = await bookingsApi.getBookingsListApi(MSG_TYPE_REGULAR, 0, 20)
  return data.bookings.find(
    ({ details, thread }) =>
      details?.obj_state === BookingStatus.Inquired &&
      details.listing?.listing_id === info.listing_id &&
      thread?.msgs?.at(-1)?.body === info.inquiry_message &&
      writeDays(details.schedule) === writeDays(info.schedule),
  )?.details?.booking_id
}

/** Only the answer may have been lost: who is told of a failure would send the same words twice. */
async function sendInquiry(body: InquiryBody) {
  try {
    return (await inquiryMessagesApi.postInquiryApi(body)).data
  } catch (error) {
    const control_id = isRefused(error) ? undefined : await findInquiry(body).catch(() => undefined)
    if (!control_id) throw error
    return { control_id }
  }
}

/** What both the quote and the inquiry are made of. */
function* readInquiry(listingId: string) {
  const listing = yield* select(selectListing, listingId)
  const inquiry = yield* select(selectInquiry, listingId)
  const ssoId = (yield* select(ssoIdSelector)) ?? ''
  const schedule = yield* select(selectInquiryDates, listingId)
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

/** Waits until the guest has left the listing, or begins another inquiry there. */
function* waitForLeaving(listingId: string) {
  yield* race([call(takeBookingLeft, listingId), take(aboutListing(listingId, resetInquiryState))])
  return true
}

/** Nothing once the guest has left the listing: a late price says nothing about the next inquiry. */
function* askForPrice(listingId: string, body: InquiryBody) {
  const { answer } = yield* race({
    answer: call(inquiryMessagesApi.postInquiryApi, body, true),
    left: call(waitForLeaving, listingId),
    // A booking of the same days keeps its price in the same place.
    newer: take(aboutListing(listingId, getBookingPricing)),
  })
  return answer
}

export const getInquiryPricingWorker = worker(
  'getInquiryPricingWorker',
  function* ({ payload: { listingId } }: ReturnType<typeof getInquiryPricing>) {
    const { body } = yield* call(readInquiry, listingId)
    const answer = yield* askForPrice(listingId, body)
    const outcome = answer
      ? getInquiryPricingSuccess({ listingId, quote: answer.data ?? {} })
      : getInquiryPricingFailure({ listingId })
    yield* put(outcome)
  },
  (_message, { payload }) => getInquiryPricingFailure(payload),
)

/** Whoever has left the listing hears of a failure, and can send the same words again. */
function* followInquiry(sending: ReturnType<typeof sendInquiry>, body: InquiryBody) {
  const tryAgain = localized('components.load_failure.try_again')
  for (let attempt = sending; ; attempt = sendInquiry(body)) {
    try {
      if (yield* call(() => attempt)) {
        if (attempt !== sending) NotifyUser(localized('toast_messages.success.inquiry.title'))
        return
      }
    } catch (error) {
      reportFailure('postInquiryRequest', error)
    }
    const pressed = yield* call(() =>
      showDialog(
        localized('form_placeholders.response_messages.message_sending_error'),
        body.items[0].info.inquiry_message,
        [{ text: localized('common.actions.alerts.cancel'), style: 'cancel' }, { text: tryAgain }],
      ),
    )
    if (pressed !== tryAgain) return
  }
}

export const postInquiryWorker = worker(
  'postInquiryRequest',
  function* ({ payload: { listingId } }: ReturnType<typeof postInquiry>) {
    const { listing, inquiry, ssoId, schedule, body } = yield* call(readInquiry, listingId)
    const sending = sendInquiry(body)
    const { data, left } = yield* race({
      data: call(() => sending),
      left: call(waitForLeaving, listingId),
    })
    if (left) {
      // The inquiry of the next listing doesn't wait for it.
      yield* spawnForSession(followInquiry, sending, body)
      return
    }
    if (!data) {
      yield* put(postInquiryFailure({ listingId }))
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
        listingId,
        ssoId,
      },
      organization: inquiry.organization ?? profile?.organization,
      profession: inquiry.profession ?? profile?.profession,
    })
    yield* put(postInquirySuccess({ listingId }))
  },
  (_message, { payload }) => postInquiryFailure(payload),
)
