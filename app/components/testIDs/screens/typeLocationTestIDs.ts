export const typeLocationTestIDs = {
  enterActivityInput: 'enterActivityTxt',
}
