import { debounce, fork, takeEvery, takeLatest } from 'redux-saga/effects'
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
  startAwaitingFiles,
  changeDraft,
  dropUndelivered,
  getMessage,
  getMessageThreads,
  getUnreadCount,
  keepUndelivered,
  postMessage,
  postMessageFailure,
  postMessageRead,
  postMessageSuccess,
  restoreDraft,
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
  pollConversationWorker,
  startInboxPolling,
  pollInboxWorker,
} from './pollingWorkers'
import { saveTemplate, saveTemplateWorker } from './templates/saveTemplateWorker'
import { deletePickedFilesWorker, saveUnsentWorker, restoreUnsentWorker } from './unsentWorkers'

export const inquiryMessageWatchers: Watchers = [
  takeEvery(getEarlierInquiries, getEarlierInquiriesWorker),
  takeEvery(postInquiry, postInquiryWorker),
  takeEvery(findInquiry, findInquiryWorker),
  takeEvery(startConversationPolling, pollConversationWorker),
  takeLatestResponseById(getMessage, ({ payload }) => payload.bookingId, getMessageWorker),
  takeEvery(postMessage, postMessageWorker),
  // Not `takeLatest`: a conversation that opens dispatches this for all its new messages at once.
  takeEvery(postMessageRead, postMessageReadWorker),
  takeLatestResponseById(getUnreadCount, () => '', getUnreadCountWorker),
  takeLatestByListing(getInquiryPricing, getInquiryPricingWorker),
]

const unsentMessageActions = [
  startAwaitingFiles,
  dropUndelivered,
  keepUndelivered,
  postMessage,
  postMessageFailure,
  postMessageSuccess,
  restoreDraft,
]
const TYPING_PAUSE = 500

export const messagesWatchers: Watchers = [
  takeEvery(saveTemplate, saveTemplateWorker),
  takeEvery(getMessageThreads, getMessageThreadsWorker),
  takeLatest(startInboxPolling, pollInboxWorker),
  fork(restoreUnsentWorker),
  takeEvery(unsentMessageActions, saveUnsentWorker),
  debounce(TYPING_PAUSE, changeDraft, saveUnsentWorker),
]

/** A group of its own: the others may restart after an error, which must not delete the files of a draft. */
export const pickedFilesWatchers: Watchers = [fork(deletePickedFilesWorker)]
