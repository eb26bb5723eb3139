import { createAction } from '@reduxjs/toolkit'
import { call, put, race, select, take } from 'typed-redux-saga'
import { MessageHostSendMessageAction } from 'app/analytics/listingEvents'
import { MSG_TYPE_REGULAR } from 'app/basics/constants'
import { isEqual } from 'app/basics/isEqual'
import { NotifyUser } from 'app/components/toasts/NotifyUser'
import { localized } from 'app/i18n/localized'
import { type BookingSchedule, TimeUtils } from 'app/i18n/timeUtils'
import { aboutListing } from 'app/records/bookingInProgress/aboutListing'
import {
  getEarlierInquiriesSuccess,
  getInquiryPricingFailure,
  getInquiryPricingSuccess,
  resetInquiryState,
  selectInquiry,
  type getInquiryPricing,
} from 'app/records/bookingInProgress/inquirySlice'
import { getInquiryKey, type InquiryValues } from 'app/records/bookingInProgress/messageForms'
import { selectInquiryDates } from 'app/records/bookingInProgress/newBookingSelectors'
import { getBookingPricing } from 'app/records/bookingInProgress/reviewPricingSlice'
import { takeBookingClosed } from 'app/records/bookingInProgress/takeBookingClosed'
import { bookingsApi } from 'app/records/bookings/bookingsRequests'
import { BookingStatus } from 'app/records/bookings/bookingStates'
import { getBookingErrorReason } from 'app/records/bookings/getBookingErrorReason'
import { selectListing } from 'app/records/listings/listingSelectors'
import { selectForm } from 'app/services/forms/formsSlice'
import { formWorker } from 'app/services/forms/formWorker'
import { addOnce, wasStored } from 'app/services/server/addOnce'
import { quietWorker } from 'app/services/state/worker'
import { envSelector } from 'app/session/envSelectors'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { ssoIdSelector } from 'app/session/userSelectors'
import { combineInquiryData, type InquiryBody } from './messagePayloads'
import { inquiryMessagesApi } from './messagesRequests'

/** The server sorts the days, which are sent in the order in which the guest has chosen them. */
const serializeDays = (schedule: BookingSchedule[] = []) =>
  schedule
    .map((day) => JSON.stringify(TimeUtils.scheduleToReviewDates(day)))
    .sort()
    .join()

/** The latest inquiries, with the fields by which `addOnce` recognises one. */
async function fetchInquiries() {
  const { data } = await bookingsApi.getBookingsListApi(MSG_TYPE_REGULAR, 0, 20)
  return data.bookings
    .filter((booking) => booking !== null)
    .filter(({ details }) => details?.obj_state === BookingStatus.Inquired)
    .map(({ details, thread }) => ({
      id: details?.booking_id,
      listing_id: details?.listing?.listing_id,
      inquiry_message: thread?.msgs?.at(-1)?.body,
      days: serializeDays(details?.schedule),
      data: { control_id: details?.booking_id },
    }))
}

/** Collects the inquiry from the store, and builds its request body, which the quote uses, too. */
function* buildInquiry(listingId: string) {
  const listing = yield* select(selectListing, listingId)
  const entered = yield* select(selectInquiry, listingId)
  // Until the guest has said how many, the price is that of one person.
  const inquiry = { ...entered, numOfGuests: entered.numOfGuests || 1 }
  const form = yield* select(selectForm, getInquiryKey(listingId))
  const values = form.values as Partial<InquiryValues>
  const ssoId = (yield* select(ssoIdSelector)) ?? ''
  const schedule = yield* select(selectInquiryDates, listingId)
  const { google } = yield* select(envSelector)
  const body = combineInquiryData({
    ...inquiry,
    introMessage: values.introMessage ?? '',
    hostId: listing.ownerId,
    ssoId,
    listingId: listing._id,
    listingUseType: listing.use_type,
    schedule,
    gaClientId: google?.google_analytics_token ?? '',
  })
  return { listing, inquiry, values, ssoId, schedule, body }
}

/** Waits until the guest has left the listing, or starts another inquiry there. */
function* waitForLeaving(listingId: string) {
  yield* race([
    call(takeBookingClosed, listingId),
    take(aboutListing(listingId, resetInquiryState)),
  ])
  return true
}

/** Undefined if the guest leaves the listing first: a stale price doesn't apply to the next inquiry. */
function* fetchPrice(listingId: string, body: InquiryBody) {
  const { response } = yield* race({
    response: call(inquiryMessagesApi.postInquiryApi, body, true),
    left: call(waitForLeaving, listingId),
    // The price of a booking is stored in the same place.
    newer: take(aboutListing(listingId, getBookingPricing)),
  })
  return response
}

export const getInquiryPricingWorker = quietWorker(
  'getInquiryPricingWorker',
  function* ({ payload: { listingId } }: ReturnType<typeof getInquiryPricing>) {
    const { body } = yield* call(buildInquiry, listingId)
    const response = yield* fetchPrice(listingId, body)
    const outcome = response
      ? getInquiryPricingSuccess({ listingId, quote: response.data ?? {} })
      : getInquiryPricingFailure({ listingId })
    yield* put(outcome)
  },
  (_message, { payload }) => getInquiryPricingFailure(payload),
)

/**
 * Fetches the ids of the existing inquiries while the guest is writing a new one. After a lost response, the new one
 * is recognised by its id, which isn't among these.
 */
export const getEarlierInquiries = createAction<{ listingId: string }>('inquiry/getEarlier')

export const getEarlierInquiriesWorker = quietWorker(
  'getEarlierInquiries',
  function* ({ payload: { listingId } }: ReturnType<typeof getEarlierInquiries>) {
    const ids = (yield* call(fetchInquiries)).map(({ id = '' }) => id)
    yield* put(getEarlierInquiriesSuccess({ listingId, ids }))
  },
)

export const postInquiry = createAction<{ listingId: string }>('inquiry/postInquiry')

/** The fields that identify an inquiry in the server's list. */
const getSentFields = ({ items: [{ info }] }: InquiryBody) => ({
  ...info,
  days: serializeDays(info.schedule),
})

export const postInquiryWorker = formWorker(
  'postInquiryRequest',
  ({ payload }: ReturnType<typeof postInquiry>) => getInquiryKey(payload.listingId),
  function* ({ payload: { listingId } }) {
    const key = getInquiryKey(listingId)
    const { save } = yield* select(selectForm, key)
    const { listing, inquiry, values, ssoId, schedule, body } = yield* call(buildInquiry, listingId)
    const { data } = yield* call(() =>
      addOnce(key, getSentFields(body), {
        send: () => inquiryMessagesApi.postInquiryApi(body),
        fetchExisting: fetchInquiries,
        existingIds: inquiry.earlierIds,
      }),
    )
    const { visit } = yield* select(selectForm, key)
    // If the form is still open, it shows the confirmation itself.
    if (visit !== save.visit) NotifyUser(localized('toast_messages.success.inquiry.title'))
    const profile = yield* select(profilesMeSelector)
    MessageHostSendMessageAction({
      listing,
      message: {
        bookingId: data?.control_id,
        numOfGuests: inquiry.numOfGuests,
        schedule,
        isFlexible: inquiry.isFlexible,
        activity: inquiry.activity,
        spaceId: listing.parentSpaceId,
        listingId,
        ssoId,
      },
      organization: values.organization ?? profile?.organization,
      profession: values.profession ?? profile?.profession,
    })
  },
  (error) =>
    getBookingErrorReason(error) ||
    localized('form_placeholders.response_messages.message_sending_error'),
)

/**
 * Checks whether a failed inquiry was stored after all. If so, it is submitted again: that finds the stored one, and
 * the guest sees the confirmation.
 */
export const findInquiry = createAction<{ listingId: string }>('inquiry/findInquiry')

export const findInquiryWorker = quietWorker(
  'findInquiry',
  function* ({ payload: { listingId } }: ReturnType<typeof findInquiry>) {
    const sent = getSentFields((yield* call(buildInquiry, listingId)).body)
    const isStored = yield* call(wasStored, getInquiryKey(listingId), sent)
    // The guest may have edited the inquiry since.
    const now = getSentFields((yield* call(buildInquiry, listingId)).body)
    if (isStored && isEqual(now, sent)) yield* put(postInquiry({ listingId }))
  },
)
