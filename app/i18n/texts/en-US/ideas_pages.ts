export const ideasPages = {
  'ideas_pages.activity.empty_state.header': 'No ideas found',
  'ideas_pages.activity.empty_state.sub_header':
    'Try changing your filters or explore another activity.',
  'ideas_pages.all_activities.card_label.ideas': 'ideas',
  'ideas_pages.all_activities.filters.reset_link': 'Clear all',
  'ideas_pages.all_activities.filters.sort_by.recent': 'Most recent',
  'ideas_pages.all_activities.filters.sort_by.recommended': 'Recommended',
  'ideas_pages.all_activities.filters.sort_by.title': 'Sort by',
  'ideas_pages.all_activities.filters.submit_button': 'Show ideas',
  'ideas_pages.booking_selection.caption':
    'Select one of your 10 most recent bookings to upload content for.',
  'ideas_pages.booking_selection.title': 'Choose your booking',
  'ideas_pages.featured.explore_listing.button': 'Explore this space',
  'ideas_pages.featured.header.save_feature':
    'You can’t save ideas just yet, but you’ll be able to soon!',
  'ideas_pages.featured.next_carousel.title': 'More {0} ideas',
  'ideas_pages.featured.related_tags.title': 'Related ideas',
  'ideas_pages.featured.similar_spaces.title': 'Similar spaces for your {0}',
  'ideas_pages.home_page.no_bookings_tray.body':
    'Once you have completed a booking, come back to share your photos with the community.',
  'ideas_pages.home_page.no_bookings_tray.got_it': 'Got it',
  'ideas_pages.home_page.no_bookings_tray.headline': 'You have no completed bookings yet',
  'ideas_pages.home_page.nux.headline': 'Share your ideas',
  'ideas_pages.home_page.nux.message': 'Upload photos from your past bookings and inspire others.',
  'ideas_pages.home_page.upload_tray.body':
    'Upload photos from a past booking for a chance to be featured on Corvantia.',
  'ideas_pages.home_page.upload_tray.cancel': 'Not now',
  'ideas_pages.home_page.upload_tray.get_started': 'Get started',
  'ideas_pages.home_page.upload_tray.headline': 'Show us what you created',
  'ideas_pages.home_page_banner.button': 'Discover ideas',
  'ideas_pages.home_page_banner.header_aniamted': 'Discover the possibilities',
  'ideas_pages.ideas_screen.screen_subtitle':
    'Get inspired by what others have created in our spaces.',
  'ideas_pages.ideas_screen.screen_title': 'Made in Corvantia',
  'ideas_pages.ideas_screen.tabs.activity': 'Activity',
  'ideas_pages.ideas_screen.tabs.featured': 'Featured',
  'ideas_pages.photo_selection.agreement': 'Corvantia Services Agreement',
  'ideas_pages.photo_selection.bullet_1': 'Each photo can be up to 10 MB.',
  'ideas_pages.photo_selection.bullet_2': 'Only add content that you have the rights to.',
  'ideas_pages.photo_selection.bullet_3': 'Make sure your content complies with the {0} and {1}.',
  'ideas_pages.photo_selection.bullet_4':
    'Photos with watermarks or text overlays are not accepted.',
  'ideas_pages.photo_selection.button': 'Select photos',
  'ideas_pages.photo_selection.caption':
    'Select up to 10 photos to add to this booking, following the guidelines below:',
  'ideas_pages.photo_selection.privacy_policy': 'Privacy Policy',
  'ideas_pages.photo_selection.title': 'Select photos',
  'ideas_pages.submission.error': 'Something went wrong. Please try again in a moment.',
  'ideas_pages.submission.kids_question': 'Do these photos show children under 18?',
  'ideas_pages.submission.kids_question.no': 'No',
  'ideas_pages.submission.kids_question.yes': 'Yes',
  'ideas_pages.submission.photo_error': 'Photos over the 10 MB limit will not be accepted.',
  'ideas_pages.submission.reselect_button': 'Reselect photos',
  'ideas_pages.submission.reselect_caption': 'Each photo must be under 10 MB.',
  'ideas_pages.submission.shoutout': 'Get a shoutout',
  'ideas_pages.submission.shoutout.caption_count': '{0}/200 characters',
  'ideas_pages.submission.shoutout.caption_error':
    'Your caption must be between 20 and 200 characters.',
  'ideas_pages.submission.shoutout.caption_label': 'Add a caption',
  'ideas_pages.submission.shoutout.caption_placeholder': 'Tell us about your experience...',
  'ideas_pages.submission.shoutout.instagram_error':
    'Enter a valid handle of up to 30 letters, numbers, periods and underscores.',
  'ideas_pages.submission.shoutout.instagram_placeholder': 'instagram_handle',
  'ideas_pages.submission.shoutout.submit': 'Submit',
  'ideas_pages.submission.shoutout.submit.footnote':
    'By tapping {0}, you agree to the {1} and {2}.',
  'ideas_pages.submission.shoutout.tiktok_error':
    'Enter a valid handle of up to 24 letters, numbers, periods and underscores.',
  'ideas_pages.submission.shoutout.tiktok_placeholder': 'tiktok_handle',
  'ideas_pages.submission.shoutout.upload_count': '{0}/{1} photos',
  'ideas_pages.submission.shoutout.x_error':
    'Enter a valid handle of 5 to 15 letters and underscores.',
  'ideas_pages.submission.shoutout.x_placeholder': 'x_handle',
  'ideas_pages.submission.submitted': 'Submitted',
  'ideas_pages.submission.success_message_1': 'Thanks for sharing!',
  'ideas_pages.submission.success_message_2': 'Your content is now awaiting review.',
  'ideas_pages.submission.title': 'Submission details',
}
