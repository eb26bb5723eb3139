export const phoneVerificationTestIDs = {
  contactSupport: {
    contactSupportButton: 'contactSupportBtn',
  },
  verifyPhone: {
    codeInputErrorMessage: 'codeInputTxtError',
    contactSupportLink: 'contactSupportLink',
  },
}
