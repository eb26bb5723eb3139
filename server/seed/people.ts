import type { Profile } from '../state'

export const person = (
  SSOid: string,
  first_name: string,
  last_name: string,
  more: Partial<Profile> = {},
): Profile => ({
  SSOid,
  first_name,
  last_name,
  email: `${first_name.toLowerCase()}@example.com`,
  email_verified: true,
  phone: '4155550100',
  phone_formatted: '(415) 555-0100',
  phone_country: 'US',
  phone_country_code: '1',
  phone_verified: true,
  is_host: false,
  avatar_url: '',
  profession: '',
  organization: '',
  preferred_locale: 'en-US',
  guest_review_count: 0,
  push_permissions: { marketing_alerts: false, marketing_inspire: false, transactional: true },
  date_created: '2023-04-02T10:00:00.000Z',
  ...more,
})

/** Everybody the server knows at the start; the password of each is "password1". */
export const people: Profile[] = [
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
    guest_review_count: 57,
  }),
  person('host-2', 'Inés', 'Carrasco', {
    is_host: true,
    email: 'ines@example.com',
    avatar_url: 'portrait-3',
  }),
  person('guest-2', 'Jonah', 'Reyes', { avatar_url: 'portrait-4', phone_verified: false }),
  person('guest-3', 'Priya', 'Raman', { avatar_url: 'portrait-12' }),
  person('guest-4', 'Ana', 'Silva', { avatar_url: 'portrait-5', guest_review_count: 2 }),
]
