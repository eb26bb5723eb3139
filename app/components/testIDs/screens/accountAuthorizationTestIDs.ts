export const accountAuthorizationTestIDs = {
  accountCorvantiaAuthorization: {
    signIn: {
      confirmButton: 'logInLogInBtn',
      emailInput: 'logInEmailAddressTxt',
      passwordInput: 'logInPasswordTxt',
      passwordInputErrorMessage: 'logInPasswordTxtError',
      providerErrorMessage: 'providerErrorMssg',
    },
  },
  accountSignUpFooter: {
    unsubscribeEmailCheckbox: 'unsubscribeEmailCheckbox',
  },
}
