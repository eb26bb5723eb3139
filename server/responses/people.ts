import type { Profile, ServerState } from '../state'

/** A photo is saved by its address; the image service knows it by the name in there. */
export const avatarId = (profile?: Profile) =>
  profile?.avatar_url
    .split('/')
    .at(-1)
    ?.replace(/\.\w+$/, '')

/** Somebody as bookings and reviews name them. */
export function personOf(state: ServerState, id: string) {
  const profile = state.profiles.get(id)
  return {
    name: { first: profile?.first_name, last: profile?.last_name },
    avatar_id: avatarId(profile),
    profession: profile?.profession,
    organization: profile?.organization,
  }
}

/** Somebody as everybody may read of them who has a link. */
export function strangerOf(state: ServerState, id: string) {
  const { name, ...person } = personOf(state, id)
  return { ...person, name: { ...name, last: name.last?.slice(0, 1) } }
}
