/*
 * Reads the invitation state of one board, found by its externalId. A board without an entry reads
 * from the shared noInvite object, so its email list is the same array on each call and causes no
 * needless render.
 */
import { localized } from 'app/i18n/localized'
import type { RootState } from 'app/session/rootState'
import { noInvite } from './inviteSlice'

/** The invitations that are being written for a board. */
const selectBoardInvite = (state: RootState, externalId: string) =>
  state.boards.invite[externalId] ?? noInvite

/**
 * Only null gives the default text: a message that the user has emptied stays empty.
 */
export const selectInviteMessage = (state: RootState, externalId: string) =>
  selectBoardInvite(state, externalId).comment ??
  localized('screens.add_collaborators.add_personal_message.default_text')
export const selectValidEmails = (state: RootState, externalId: string) =>
  selectBoardInvite(state, externalId).emails
export const selectIsInviteLoading = (state: RootState, externalId: string) =>
  selectBoardInvite(state, externalId).isLoading
export const selectInviteSuccess = (state: RootState, externalId: string) =>
  selectBoardInvite(state, externalId).success
export const selectInviteError = (state: RootState, externalId: string) =>
  selectBoardInvite(state, externalId).message
