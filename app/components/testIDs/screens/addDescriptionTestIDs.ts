/**
 * Identifies the field in which a description is entered.
 */
export const addDescriptionTestIDs = {
  enterDescriptionInput: 'enterDescriptionInput',
}
