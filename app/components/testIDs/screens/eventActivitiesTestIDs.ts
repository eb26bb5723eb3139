export const eventActivitiesTestIDs = {
  arcadeGamesContainer: 'arcadeGamesCnt',
  dartsContainer: 'dartsCnt',
  karaokeContainer: 'karaokeCnt',
  otherActivitiesContainer: 'otherActivitiesCnt',
  pingPongTableContainer: 'pingPongTableCnt',
  poolTableContainer: 'poolTableCnt',
  shuffleboardContainer: 'shuffleboardCnt',
}
