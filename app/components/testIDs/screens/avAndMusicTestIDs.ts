/**
 * Separates AV equipment, whose values end in `Cnt`, from the music permissions and connection,
 * which are switchers ending in `Swtch`.
 */
export const avAndMusicTestIDs = {
  microphonesContainer: 'microphonesCnt',
  projectorContainer: 'projectorCnt',
  speakersContainer: 'speakersCnt',
  televisionContainer: 'televisionCnt',
  otherAvEquipmentContainer: 'otherAvEquipmentCnt',
  djsAllowedSwitcher: 'djsAllowedSwtch',
  liveMusicAllowedSwitcher: 'liveMusicAllowedSwtch',
  amplifiedMusicAllowedSwitcher: 'amplifiedMusicAllowedSwtch',
  connectedMusicSwitcher: 'connectedMusicSwtch',
}
