/**
 * Labels the first-launch choices; `logInBtn` and `signUpBtn` also occur in the sign-in reminders.
 */
export const firstLaunchTestIDs = {
  signInButton: 'logInBtn',
  signUpButton: 'signUpBtn',
  continueAsGuest: 'continueAsGuestBtn',
  getStartedButton: 'getStartedBtn',
}
