export const avAndMusicTestIDs = {
  microphonesContainer: 'microphonesCnt',
  otherAvEquipmentContainer: 'otherAvEquipmentCnt',
  projectorContainer: 'projectorCnt',
  speakersContainer: 'speakersCnt',
  televisionContainer: 'televisionCnt',
}
