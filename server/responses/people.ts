import type { Profile, ServerState } from '../state'

/** The image service's id of a profile photo, which is the file name in the photo's URL. */
export const avatarId = (profile?: Profile) =>
  profile?.avatar_url
    .split('/')
    .at(-1)
    ?.replace(/\.\w+$/, '')

/** A user as part of a booking or a review. */
export function personOf(state: ServerState, id: string) {
  const profile = state.profiles.get(id)
  return {
    name: { first: profile?.first_name, last: profile?.last_name },
    avatar_id: avatarId(profile),
    profession: profile?.profession,
    organization: profile?.organization,
  }
}

/** A user as anyone with a link sees them: only the initial of the last name. */
export function publicPersonOf(state: ServerState, id: string) {
  const { name, ...person } = personOf(state, id)
  return { ...person, name: { ...name, last: name.last?.slice(0, 1) } }
}
