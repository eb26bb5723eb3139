/**
 * Labels the account editing controls and the two phone steps nested among them. Both steps use
 * `verifyBtn`, so only their other IDs, such as `codeTxt`, tell them apart.
 */
export const accountEditTestIDs = {
  closeButton: 'closeBtn',
  confirmPhone: {
    countryArrowDownIcon: 'countryArrowDownIcon',
    countryPhoneInput: 'countryPhoneInput',
    phoneNumberInput: 'phoneNumberInput',
    verifyButton: 'verifyBtn',
  },
  saveButton: 'saveBtn',
  verifyPhone: {
    codeInput: 'codeTxt',
    codeInputErrorMessage: 'codeInputTxtError',
    contactSupportLink: 'contactSupportLink',
    resendCodeButton: 'resendCodeBtn',
    titleLabel: 'titleLbl',
    verifyButton: 'verifyBtn',
  },
}
