import { createAction } from '@reduxjs/toolkit'

export const LANGUAGE_UPDATE_APP_LOCALE_ACTION = 'LANGUAGE/UPDATE_APP_LOCALE'

/** A sign-up has ended: the device's locale becomes the profile's language. */
export const updateAppLocale = createAction(LANGUAGE_UPDATE_APP_LOCALE_ACTION)
