type Entry = {
  /** Closing the screen goes back to the tabs, whatever lies below it. */
  resetOnBack?: boolean
  /** The screen takes the place of its counterpart without a movement. */
  disableAnimation?: boolean
}

export type AuthParams = {
  SignInScreen: Entry & { customTitle?: string; nextScreen?: string }
  SignUpScreen: Entry & { referralId?: string }
}
