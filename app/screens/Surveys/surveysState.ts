/*
 * Starts the survey check; `takeLatest` cancels one still running when new definitions arrive.
 */
import { takeLatest } from 'redux-saga/effects'
import { getValidSurveys } from 'app/session/userSlice'
import type { Watchers } from 'app/session/watchers'
import { getValidSurveysWorker } from './surveysWorkers'

export const surveyWatchers: Watchers = [takeLatest(getValidSurveys, getValidSurveysWorker)]
