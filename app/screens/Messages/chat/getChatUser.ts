import type { ChatUser } from 'app/platform/chat/chatService'
import type { Profile } from 'app/services/profile/profile'

/** How the other party sees the user: with the first name and the initial of the last name. */
export function getChatUser(profile: Profile): ChatUser {
  const { SSOid, avatar_id, avatar_url } = profile
  const first_name = profile.first_name || 'User'
  const last_name = profile.last_name ? `${profile.last_name[0]}.` : ''
  const name = `${first_name} ${last_name}`
  return { id: SSOid, image: avatar_url, avatar_url, avatar_id, first_name, last_name, name }
}
