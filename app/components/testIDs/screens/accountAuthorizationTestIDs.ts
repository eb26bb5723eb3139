/**
 * Holds the unresolved test IDs of the sign-in and sign-up flow, grouped by step. The `signIn` and
 * `signUp` branches mostly mirror each other's keys, while their values differ by prefix:
 * `emailInput` is `logInEmailAddressTxt` in one and `signUpEmailAddressTxt` in the other. The
 * later steps reuse values instead: four of them share `continueBtn`, and the email and phone
 * steps share `codeTxt` and `resendCodeBtn`. A lookup by such a value can't tell these steps
 * apart, so a test needs another element, such as `firstNameTxt`, to know where it is.
 */
export const accountAuthorizationTestIDs = {
  accountCorvantiaAuthorization: {
    signIn: {
      emailInput: 'logInEmailAddressTxt',
      passwordInput: 'logInPasswordTxt',
      passwordInputErrorMessage: 'logInPasswordTxtError',
      confirmButton: 'logInLogInBtn',
      providerErrorMessage: 'providerErrorMssg',
    },
    signUp: {
      emailInput: 'signUpEmailAddressTxt',
      passwordInput: 'signUpPasswordTxt',
      passwordInputErrorMessage: 'signUpPasswordTxtError',
      confirmButton: 'signUpSignUpBtn',
    },
  },
  accountSocialAuthorization: {
    signIn: {
      googleButton: 'logInContinueGoogleBtn',
      appleButton: 'logInContinueAppleBtn',
      facebookButton: 'logInContinueFacebookBtn',
    },
    signUp: {
      googleButton: 'signUpContinueGoogleBtn',
      appleButton: 'signUpContinueAppleBtn',
      facebookButton: 'signUpContinueFacebookBtn',
    },
  },
  accountAuthReminder: {
    signIn: {
      signUpButton: 'signUpBtn',
    },
    signUp: {
      signInButton: 'logInBtn',
    },
  },
  accountSignUpFooter: {
    unsubscribeEmailCheckbox: 'marketingEmailChk',
  },
  verifyEmail: {
    codeInput: 'codeTxt',
    continueButton: 'continueBtn',
    resendCodeButton: 'resendCodeBtn',
  },
  confirmName: {
    firstNameInput: 'firstNameTxt',
    lastNameInput: 'lastNameTxt',
    continueButton: 'continueBtn',
  },
  confirmProfession: {
    professionInput: 'professionTxt',
    organizationInput: 'organizationTxt',
    continueButton: 'continueBtn',
  },
  confirmPhone: {
    countryPhoneCodeLabel: 'countyPhoneCodeLbl',
    phoneNumberInput: 'phoneNumberTxt',
    codeInput: 'codeTxt',
    continueButton: 'continueBtn',
    resendCodeButton: 'resendCodeBtn',
  },
  confirmAvatar: {
    addPhotoButton: 'plusSignBtn',
    finishButton: 'finishBtn',
  },
}
