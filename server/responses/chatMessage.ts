/*
 * Converts a stored message to the chat's format, looking up the sender's profile for the name and
 * the avatar.
 */
import type { Message } from '../seed/bookings'
import type { ServerState } from '../state'
import { avatarId } from './people'

/** A message in the format of the chat service. */
export function toChatMessage(
  state: ServerState,
  { msg_id, body, created, msg_type, from, attachments = [] }: Message,
) {
  const profile = state.profiles.get(from.sso_id)
  // Shows the first name and one initial, as in "Ana S.". A sender without a profile gets the
  // fixed name.
  const name = profile ? `${profile.first_name} ${profile.last_name.slice(0, 1)}.` : 'Corvantia'
  // Both timestamps are the time of creation.
  return {
    id: msg_id,
    text: body,
    type: msg_type === 'sy_mg' ? 'system' : 'regular',
    created_at: created,
    updated_at: created,
    user: { id: from.sso_id, name, avatar_id: avatarId(profile) },
    attachments,
  }
}
