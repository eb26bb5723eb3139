import { send } from './send'

export const TrackPushNotificationsAnswer = (answer: string) =>
  send('notification request submitted', {
    notification_type: 'push',
    notification_response: answer,
  })

export const TrackAppReviewDialogShown = (is_host: boolean) =>
  send('app_review_dialog_shown', { is_host })

export const TrackAppReviewDialogSuccess = (is_host: boolean) =>
  send('app_review_dialog_success', { is_host })
