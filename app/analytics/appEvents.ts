import { send } from './send'

export const TrackPushNotificationsAnswer = (answer: string) =>
  send('notification request submitted', {
    notification_type: 'push',
    notification_response: answer,
  })

/**
 * The trigger is "host", or the id of the booking that was requested.
 * @public
 */
export function TrackFeedbackShown(trigger?: string) {
  if (!trigger) return
  const isHost = trigger === 'host'
  send('app review modal shown', {
    modal_trigger: isHost ? 'host' : 'booking_requested',
    booking_id: isHost ? undefined : trigger,
  })
}

const trackClick = (eventName: string, clickTarget?: string) =>
  send(eventName, { click_target: clickTarget || undefined })

/** @public */
export const TrackFeedbackAdvanced = trackClick
/** @public */
export const TrackCOVID = trackClick

export const TrackAppReviewDialogShown = (is_host: boolean) =>
  send('app_review_dialog_shown', { is_host })

export const TrackAppReviewDialogSuccess = (is_host: boolean) =>
  send('app_review_dialog_success', { is_host })
