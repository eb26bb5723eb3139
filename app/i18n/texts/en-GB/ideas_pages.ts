export const ideasPages = {
  'ideas_pages.submission.shoutout.instagram_error':
    'Enter a valid handle of up to 30 letters, numbers, full stops and underscores.',
  'ideas_pages.submission.shoutout.tiktok_error':
    'Enter a valid handle of up to 24 letters, numbers, full stops and underscores.',
}
