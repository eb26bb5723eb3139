/*
 * Defines the action that carries a board's invitation, its recipients and message; it does no
 * sending itself.
 */
import { createAction } from '@reduxjs/toolkit'
import type { BoardPayload } from 'app/records/boards/boardPayload'

type Invitations = BoardPayload & { boardId: string; emails: string[]; message: string }

/** Invites people to a board. */
export const submitInviteRequest = createAction<Invitations>('invite/submitInviteRequest')
