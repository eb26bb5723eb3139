/** Reasons why the similar spaces don't fit. Analytics receives the English values. */
export const recommendedFeedbackOptions = {
  SpacesOutOfBudget: { id: '1', value: 'Spaces were out of my budget' },
  ImagesNotSimilar: { id: '2', value: 'Images didn’t look similar' },
  UnsureSpaceAvailability: { id: '3', value: 'Unsure if the space is available' },
  SpacesWrongSize: { id: '4', value: 'Spaces were the wrong size' },
  SpacesWrongLocation: { id: '5', value: 'Spaces aren’t in the right location' },
  WrongSpaceType: { id: '6', value: 'Wrong type of space' },
  LackOfSpaceInfo: { id: '7', value: 'Not enough info about the space' },
  NotInterestedInSimilarSpaces: { id: '8', value: 'Not interested in seeing similar spaces' },
} as const
