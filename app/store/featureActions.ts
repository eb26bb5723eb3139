import { createAction } from '@reduxjs/toolkit'

export const resetFees = createAction('fees/resetFees')
export const getMessageThreadsIdle = createAction('messages/getMessageThreadsIdle')
