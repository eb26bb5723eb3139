/**
 * Identifies the activity field; the landing table has the same key with another value.
 */
export const addActivityTestIDs = {
  enterActivityInput: 'enterActivityInput',
}
