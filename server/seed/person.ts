/*
 * Fills in a complete profile from an id, a name and whatever differs from the defaults.
 */
import type { Profile } from '../state'

/**
 * `more` is spread last, so it wins over every default, even the email, which is otherwise made
 * from the first name alone.
 */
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
