/** The activities that the home screen offers, by the ids of the server's keywords. */
export const CAROUSEL_ACTIVITIES = [
  'birthday-party',
  'dinner',
  'baby-shower',
  'photo-shoot',
  'video-shoot',
  'workshop',
  'off-site',
  'meeting',
]

export const NEW_USER_CAROUSEL_ACTIVITIES = [
  'birthday-party',
  'photo-shoot',
  'meeting',
  'dinner',
  'baby-shower',
  'video-shoot',
  'podcast-recording',
  'workshop',
  'off-site',
]
