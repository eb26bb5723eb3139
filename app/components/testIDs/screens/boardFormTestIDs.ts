export const boardFormTestIDs = {
  activityDateRowContainer: 'activityDateRowCntr',
  activityRowContainer: 'activityRowCntr',
  arrowIcon: 'arrowIcon',
  descriptionRowContainer: 'descriptionRowCntr',
  duplicatedNameInputError: 'duplicatedNameTxtError',
  locationRowContainer: 'locationRowCntr',
  nameInput: 'nameInput',
  nameInputError: 'nameTxtError',
  notificationsRowContainer: 'notificationsRowCntr',
  rowContainer: 'rowContainer',
  rowTitle: 'rowTitle',
  rowValue: 'rowValue',
}
