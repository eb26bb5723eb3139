export const firstLaunchTestIDs = {
  continueAsGuest: 'continueAsGuest',
  getStartedButton: 'getStartedBtn',
  signInButton: 'signInBtn',
  signUpButton: 'signUpBtn',
}
