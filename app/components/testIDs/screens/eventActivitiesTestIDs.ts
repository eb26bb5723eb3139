/**
 * Gives the activity sections of a space their own containers, with one more for activities
 * outside the named ones.
 */
export const eventActivitiesTestIDs = {
  arcadeGamesContainer: 'arcadeGamesCnt',
  dartsContainer: 'dartsCnt',
  karaokeContainer: 'karaokeCnt',
  pingPongTableContainer: 'pingPongTableCnt',
  poolTableContainer: 'poolTableCnt',
  shuffleboardContainer: 'shuffleboardCnt',
  otherActivitiesContainer: 'otherActivitiesCnt',
}
