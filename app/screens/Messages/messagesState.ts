import { debounce, fork, takeEvery } from 'redux-saga/effects'
import { getInquiryPricing } from 'app/records/bookingInProgress/inquirySlice'
import { takeLatestByListing } from 'app/records/bookingInProgress/takeLatestByListing'
import { takeLatestResponseById } from 'app/services/state/takeLatestResponseById'
import type { Watchers } from 'app/session/watchers'
import {
  findInquiry,
  findInquiryWorker,
  getEarlierInquiries,
  getEarlierInquiriesWorker,
  getInquiryPricingWorker,
  postInquiry,
  postInquiryWorker,
} from './inquiryWorkers'
import {
  awaitFiles,
  changeDraft,
  dropUndelivered,
  getMessage,
  getMessageThreads,
  getUnreadCount,
  keepUndelivered,
  postMessage,
  postMessageFailure,
  postMessageRead,
  returnToDraft,
} from './messagesSlice'
import {
  getMessageThreadsWorker,
  getMessageWorker,
  getUnreadCountWorker,
  postMessageReadWorker,
  postMessageWorker,
} from './messagesWorkers'
import {
  startConversationPolling,
  followConversationWorker,
  startInboxPolling,
  followInboxWorker,
} from './pollingWorkers'
import { saveTemplate, saveTemplateWorker } from './templates/saveTemplateWorker'
import { forgetFilesWorker, keepUnsentWorker, restoreUnsentWorker } from './unsentWorkers'

export const inquiryMessageWatchers: Watchers = [
  takeEvery(getEarlierInquiries, getEarlierInquiriesWorker),
  takeEvery(postInquiry, postInquiryWorker),
  takeEvery(findInquiry, findInquiryWorker),
  takeEvery(startConversationPolling, followConversationWorker),
  takeLatestResponseById(getMessage, ({ payload }) => payload.bookingId, getMessageWorker),
  takeEvery(postMessage, postMessageWorker),
  // A conversation that opens tells of all its new messages at once.
  takeEvery(postMessageRead, postMessageReadWorker),
  takeLatestResponseById(getUnreadCount, () => '', getUnreadCountWorker),
  takeLatestByListing(getInquiryPricing, getInquiryPricingWorker),
]

const changesOfUnsentWords = [
  awaitFiles,
  dropUndelivered,
  keepUndelivered,
  postMessage,
  postMessageFailure,
  returnToDraft,
]
const TYPING_PAUSE = 500

export const messagesWatchers: Watchers = [
  takeEvery(saveTemplate, saveTemplateWorker),
  takeEvery(getMessageThreads, getMessageThreadsWorker),
  takeEvery(startInboxPolling, followInboxWorker),
  fork(restoreUnsentWorker),
  takeEvery(changesOfUnsentWords, keepUnsentWorker),
  debounce(TYPING_PAUSE, changeDraft, keepUnsentWorker),
]

/** Apart, as the others may have to begin anew while somebody writes. */
export const pickedFilesWatchers: Watchers = [fork(forgetFilesWorker)]
