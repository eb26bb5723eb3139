/** What only screen readers say. */
export const spoken = {
  'spoken.end_time': 'End time',
  'spoken.loading': 'Loading',
  'spoken.photos_side_by_side': 'Photos side by side',
  'spoken.price_an_hour': '{0} an hour, {1}',
  'spoken.price_in_total': '{0} in total, {1}',
  'spoken.rating': '{0} out of 5, {1} reviews',
  'spoken.rating_one_review': '{0} out of 5, 1 review',
  'spoken.save_space': 'Save {0}',
  'spoken.stars': '{0} out of 5',
  'spoken.start_time': 'Start time',
}
