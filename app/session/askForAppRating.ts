import { createAction } from '@reduxjs/toolkit'

/** Asks for a rating in the app store, at most once while the app runs. */
export const askForAppRating = createAction('session/askForAppRating')
