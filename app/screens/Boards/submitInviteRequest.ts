import { createAction } from '@reduxjs/toolkit'
import type { OfBoard } from 'app/records/boards/ofBoard'

type Invitations = OfBoard & { boardId: string; emails: string[]; message: string }

/** Invites people to a board. */
export const submitInviteRequest = createAction<Invitations>('invite/submitInviteRequest')
