/**
 * Identifies the button that begins identity verification.
 */
export const verifyYourIdentityTestIDs = {
  verifyIdentityButton: 'verifyIdentityBtn',
}
