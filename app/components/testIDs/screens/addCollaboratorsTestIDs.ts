/**
 * Tags the email and message fields for inviting collaborators, with a separate ID for the email
 * error.
 */
export const addCollaboratorsTestIDs = {
  emailsWrapper: 'emailsWrapper',
  enterEmailInput: 'enterEmailInput',
  enterEmailInputError: 'enterEmailInputError',
  enterMessageInput: 'enterMessageInput',
}
