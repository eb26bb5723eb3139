type Entry = {
  /** Closing the screen goes back to the tabs, whatever lies below it. */
  resetOnBack?: boolean
  /** The screen takes the place of its counterpart without a movement. */
  disableAnimation?: boolean
}

type VerifyStep = {
  /** The code was sent by e-mail, not to the phone. */
  isEmailMethod?: boolean
  /** An accepted code marks the contact as verified in the profile. */
  updateProfile?: boolean
  /** Leads back instead of to the next step. */
  useBackBehavior?: boolean
}

export type AuthParams = {
  FirstLaunchScreen: undefined
  ReferralCompleteScreen: undefined
  TosScreen: undefined
  ContactSupportScreen: undefined
  ConfirmEmail: undefined
  ConfirmName: undefined
  ConfirmAvatar: undefined
  ConfirmPhone: undefined
  ConfirmProfession: undefined
  AccountEditConfirmPhone: undefined
  AccountEditVerifyPhone: undefined
  ConfirmPhoneScreen: undefined
  VerifyPhoneScreen: undefined
  VerifyEmail: VerifyStep
  VerifyPhone: VerifyStep
  SignInScreen: Entry & {
    customTitle?: string
    nextScreen?: 'IdeasUploadSheetScreen'
    /** The session was lost. What its user has open waits below, and would be closed for a new account. */
    isReturn?: boolean
  }
  SignUpScreen: Entry & { referralId?: string }
}
