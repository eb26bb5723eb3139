/**
 * Labels the landing controls; the activity field's value is `youActivityTxt`, unlike its key.
 */
export const landingTestIDs = {
  earnButton: 'earnBtn',
  whatAreYouPlanningLabel: 'whatAreYouPlanningLbl',
  enterActivityInput: 'youActivityTxt',
  moreButton: 'moreBtn',
}
