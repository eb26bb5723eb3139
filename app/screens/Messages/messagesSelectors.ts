import { FAILURE, SUCCESS } from 'app/basics/constants'
import { selectBooking } from 'app/records/bookings/bookingsSelectors'
import { selectEnvStreamEnabledFlag } from 'app/session/envSelectors'
import type { RootState } from 'app/session/rootState'
import type { Upload } from './attachments/useUploads'
import { getUnsentMessages, initialConversation, type UndeliveredMessage } from './messagesSlice'

export const selectUnreadCount = (state: RootState) => state.messages.unreadCount
/** The conversation about a booking without a live chat. */
export const selectConversation = (state: RootState, bookingId: string) =>
  state.messages.conversations[bookingId] ?? initialConversation
/** A conversation is loading, the first one since the app's start. */
export const selectIsLoading = (state: RootState) => state.messages.isLoadingMessages
/** The inbox is loading. */
export const selectIsLoadingMessages = (state: RootState) => state.messages.isLoading
export const selectIsFirstLoadMessages = (state: RootState) => state.messages.isFirstLoad
/** Both lists of the inbox have loaded. */
export const selectIsInboxLoaded = ({ messages }: RootState) =>
  Object.values(messages.listStatus).every((status) => status === SUCCESS)
/** The last request for one of the lists has failed. */
export const selectHasThreadsFailure = ({ messages }: RootState) =>
  Object.values(messages.listStatus).includes(FAILURE)
export const selectDraft = (state: RootState, bookingId: string) =>
  state.messages.drafts[bookingId] ?? ''
/** The text of a message whose files are still uploading. */
export const selectTextAwaitingFiles = (state: RootState, bookingId: string) =>
  state.messages.draftsAwaitingFiles.find((draft) => draft.bookingId === bookingId)?.text
const noUploads: Upload[] = []
export const selectUploads = (state: RootState, channelId: string) =>
  state.messages.uploads[channelId] ?? noUploads
const none: UndeliveredMessage[] = []
export const selectUndelivered = (state: RootState, channelId = '') =>
  state.messages.undelivered[channelId] ?? none
/** Drafts, and messages that were not delivered. */
export const selectUnsentMessages = ({ messages }: RootState) => getUnsentMessages(messages)
export const selectFallbackInbox = (state: RootState) => state.messages.fallbackInbox
export const selectPriorityThreadsForView = (state: RootState) =>
  state.messages.priorityThreadsForView
export const selectRegularThreadsForView = (state: RootState) =>
  state.messages.regularThreadsForView
export const selectPriorityThreads = (state: RootState) => state.messages.priorityThreads
export const selectRegularThreads = (state: RootState) => state.messages.regularThreads
export const selectPriorityThreadsTotalCount = (state: RootState) =>
  state.messages.priorityThreadsTotalCount
export const selectRegularThreadsTotalCount = (state: RootState) =>
  state.messages.regularThreadsTotalCount
export const selectIsPaginationLoading = (state: RootState) => state.messages.paginationLoading
/** The server has more conversations than are shown. The requests above them have no pages. */
export const selectHasMoreThreads = ({ messages }: RootState) =>
  messages.regularThreadsForView.length < messages.regularThreadsTotalCount
export const selectHasPageFailed = (state: RootState) =>
  state.messages.hasPageFailed && selectHasMoreThreads(state)

/** The conversation has moved to the live chat, which is disabled. */
export const selectReadOnlyMode = (state: RootState, bookingId: string) =>
  Boolean(selectBooking(state, bookingId)?.details?.stream_channel_id) &&
  !selectEnvStreamEnabledFlag(state)
