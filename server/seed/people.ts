/*
 * Assembles the profiles of all seeded users: a fixed list of known people, then a generated host
 * for every other owner found in the listings. A last pass over both gives each one a phone number
 * by position and replaces the review count of hosts with the sum over their listings. The
 * listings must therefore exist before this code runs.
 */
import type { Profile } from '../state'
import { createHost } from './hosts'
import { listings } from './listings'
import { person } from './person'

/**
 * Other seeds refer to these ids, such as "host-1" in the message templates and "guest-3" in the
 * logins. The order decides the phone numbers.
 */
const known = [
  person('guest-1', 'Maya', 'Okafor', {
    profession: 'Photographer',
    avatar_url: 'portrait-2',
    guest_review_count: 4,
  }),
  person('host-1', 'Theo', 'Lindqvist', {
    is_host: true,
    profession: 'Set designer',
    organization: 'North Light Studios',
    avatar_url: 'portrait-11',
  }),
  person('host-2', 'Inés', 'Carrasco', {
    is_host: true,
    email: 'ines@example.com',
    avatar_url: 'portrait-3',
  }),
  person('guest-2', 'Jonah', 'Reyes', { avatar_url: 'portrait-4', phone_verified: false }),
  person('guest-3', 'Priya', 'Raman', { avatar_url: 'portrait-12' }),
  person('guest-4', 'Ana', 'Silva', { avatar_url: 'portrait-14', guest_review_count: 2 }),
  person('guest-5', 'Hana', 'Kim', { avatar_url: 'portrait-5', guest_review_count: 3 }),
  person('guest-6', 'Luca', 'Ferri', { profession: 'Filmmaker', avatar_url: 'portrait-9' }),
  person('guest-7', 'Amara', 'Nwosu', { profession: 'Event producer', avatar_url: 'portrait-10' }),
  person('guest-8', 'Elif', 'Aydin', { profession: 'People lead', avatar_url: 'portrait-8' }),
  person('guest-9', 'Sam', 'Carter', {
    email: 'sam.carter@example.com',
    profession: 'Cinematographer',
    avatar_url: 'portrait-6',
  }),
  person('guest-10', 'Oscar', 'Lund', { avatar_url: 'portrait-1' }),
  person('guest-11', 'Nora', 'Weiss', { profession: 'Art director', avatar_url: 'portrait-7' }),
]

/** The number of reviews of all spaces of a host. */
const countReviews = (hostId: string) =>
  listings.reduce((sum, { ownerId, reviews }) => sum + (ownerId === hostId ? reviews : 0), 0)

/**
 * The set keeps one id per owner in order of first appearance, and owners who are in `known` are
 * dropped, so nobody is listed twice.
 */
const otherHosts = [...new Set(listings.map(({ ownerId }) => ownerId))]
  .filter((id) => !known.some(({ SSOid }) => SSOid === id))
  .map(createHost)

/** All seeded users. Their password is "password1", unless `createLogins` says otherwise. */
export const people: Profile[] = [...known, ...otherHosts].map((profile, index) => {
  const line = String(100 + (index % 100))
  // Index 0 gets (415) 555-0100 and index 100 gets (628) 555-0100. Numbers are distinct for the
  // first 200 users and repeat after that.
  const area = index < 100 ? '415' : '628'
  return {
    ...profile,
    ...(profile.is_host && { guest_review_count: countReviews(profile.SSOid) }),
    phone: `${area}5550${line}`,
    phone_formatted: `(${area}) 555-0${line}`,
  }
})
