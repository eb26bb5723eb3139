/*
 * Creates an action that is dispatched without a payload.
 */
import { createAction } from '@reduxjs/toolkit'

export const getMessageThreadsIdle = createAction('messages/getMessageThreadsIdle')
