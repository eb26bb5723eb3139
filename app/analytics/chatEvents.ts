/*
 * Reports four chat events, two about an email block notice and two about a phone warning, each
 * passing the whole chat object to `send` as the event's properties.
 */
import { send } from './send'

type Chat = { bookingId: string | null; ssoId?: string }

export const TrackEmailDisintermediationShown = (chat: Chat) =>
  send('viewed_email_block_notification', chat)

export const TrackEmailDisintermediationSupportLinkTap = (chat: Chat) =>
  send('clicked_contact_from_email_block_notification', chat)

export const TrackPhoneWarningShown = (chat: Chat) =>
  send('viewed_phone_warning_notification', chat)

export const TrackPhoneWarningDismissTap = (chat: Chat) =>
  send('clicked_dismiss_from_phone_warning_notification', chat)
