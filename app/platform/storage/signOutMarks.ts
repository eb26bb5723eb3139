/** A phone runs the app once, so nobody else can have signed its user out. */
export const markSignedOut = (_userId: string) => {}
export const unmarkSignedOut = (_userId: string) => {}
export const isMarkedSignedOut = (_userId: string) => false
export const onSignOutMark = (_listener: () => void) => () => {}
