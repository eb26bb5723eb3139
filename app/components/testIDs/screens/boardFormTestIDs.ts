/**
 * Covers the board form. A faulty name has two distinct errors, one of them for duplicates, and
 * generic row parts such as `rowTitle` stand beside IDs for particular rows.
 */
export const boardFormTestIDs = {
  nameInput: 'nameInput',
  nameInputError: 'nameTxtError',
  duplicatedNameInputError: 'duplicatedNameTxtError',
  activityRowContainer: 'activityRowCntr',
  activityDateRowContainer: 'activityDateRowCntr',
  locationRowContainer: 'locationRowCntr',
  descriptionRowContainer: 'descriptionRowCntr',
  notificationsRowContainer: 'notificationsRowCntr',
  rowTitle: 'rowTitle',
  rowContainer: 'rowContainer',
  rowValue: 'rowValue',
  arrowIcon: 'arrowIcon',
}
