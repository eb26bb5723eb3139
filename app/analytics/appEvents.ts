import { segmentClient } from './segmentClient'

export const TrackPushNotificationsAnswer = (answer: string) =>
  segmentClient.track('notification request submitted', {
    notification_type: 'push',
    notification_response: answer,
  })
