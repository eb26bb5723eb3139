/**
 * Covers entering a phone number and checking its code. The keys resemble those for account
 * editing, but some values differ: the code error is `codeTxtError` here and `codeInputTxtError`
 * there.
 */
export const phoneVerificationTestIDs = {
  confirmPhone: {
    countryPhoneInput: 'countryPhoneTxt',
    phoneNumberInput: 'phoneNumberTxt',
    verifyButton: 'verifyBtn',
    skipButton: 'skipBtn',
  },
  verifyPhone: {
    codeInput: 'codeTxt',
    codeInputErrorMessage: 'codeTxtError',
    contactSupportLink: 'contactSupportLnk',
    resendCodeButton: 'resendCodeBtn',
    verifyButton: 'verifyBtn',
  },
  contactSupport: {
    contactSupportButton: 'contactSupportBtn',
  },
}
