export const landingTestIDs = {
  earnButton: 'earnBtn',
  enterActivityInput: 'youActivityTxt',
  moreButton: 'moreBtn',
  whatAreYouPlanningLabel: 'whatAreYouPlanningLbl',
}
