/*
 * Sends the events of several host tools: buffer time, the calendar sync survey and the event FAQ
 * reminder. The buffer time events share the properties built by `space`, which adds the device's
 * operating system to the ids from the caller.
 */
import { device } from 'app/platform/device/device'
import { send } from './send'

/**
 * The keys are minutes. A duration not listed, such as 45, has no label and gives undefined, which
 * the type makes explicit.
 */
const bufferTimes: Record<number, string | undefined> = {
  0: 'no buffer time',
  30: '30 min',
  60: '1 hr',
  120: '2 hr',
}

const space = (hostId?: string, spaceId?: string, metro?: string) => ({
  hostId,
  spaceId,
  metro,
  deviceType: device.osName,
})

/**
 * The arguments are typed from `space`, so a change to its parameters carries over to this event
 * and the one for deletion.
 */
export const TrackBufferTimeClicked = (...place: Parameters<typeof space>) =>
  send('buffer time clicked', space(...place))

/**
 * Saving 60 minutes sends `1 hr` with `bufferTimeActive` true; saving 0 sends `no buffer time`
 * with false.
 */
export const TrackSaveBufferTimeClicked = (
  hostId: string | undefined,
  spaceId: string | undefined,
  metro: string | undefined,
  minutes: number,
) =>
  send('save buffer time clicked', {
    ...space(hostId, spaceId, metro),
    time: bufferTimes[minutes],
    bufferTimeActive: minutes > 0,
  })

export const TrackDeleteBufferTimeClicked = (...place: Parameters<typeof space>) =>
  send('delete buffer time clicked', space(...place))

/** @public */
export const CalendarSyncAnalytics = (space_id: string, host_id: string, step_viewed: string) =>
  send('cal sync survey viewed', { space_id, host_id, step_viewed })

type Reminder = { ssoId: string; spaceId: string }

/** @public */
export const TrackEventFaqReminderDismissed = ({ ssoId, spaceId }: Reminder) =>
  send('event_faq_reminder_dismissed', { ssoId, spaceId, timestamp: Date.now() })

/** @public */
export const TrackEventFaqReminderCTAClicked = ({ ssoId, spaceId }: Reminder) =>
  send('event_faq_reminder_cta_clicked', {
    sso_id: ssoId,
    space_id: spaceId,
    timestamp: Date.now(),
  })
