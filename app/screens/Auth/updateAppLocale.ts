import { createAction } from '@reduxjs/toolkit'

export const LANGUAGE_UPDATE_APP_LOCALE_ACTION = 'LANGUAGE/UPDATE_APP_LOCALE'

/** A sign-up has ended: saves the app's locale in the profile, unless that has one. */
export const updateAppLocale = createAction(LANGUAGE_UPDATE_APP_LOCALE_ACTION)
