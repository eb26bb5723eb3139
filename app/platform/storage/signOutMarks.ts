/** A phone runs a single instance of the app: no other tab can have signed the user out. */
export const markSignedOut = (_userId: string) => {}
export const unmarkSignedOut = (_userId: string) => {}
export const isMarkedSignedOut = (_userId: string) => false
export const onSignOutMark = (_listener: () => void) => () => {}
