type Entry = {
  /** Closing the screen goes back to the tabs, whatever lies below it. */
  resetOnBack?: boolean
  /** The screen replaces its counterpart without an animation. */
  disableAnimation?: boolean
}

type VerifyStep = {
  /** The code was sent by e-mail, not to the phone. */
  isEmailMethod?: boolean
  /** An accepted code marks the contact as verified in the profile. */
  updateProfile?: boolean
  /** Goes back afterwards instead of to the next step. */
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
    /**
     * The server has revoked the session. The user's screens stay open below. There is no link to the sign-up,
     * since a new account would close them.
     */
    isReturn?: boolean
  }
  SignUpScreen: Entry & { referralId?: string }
}
