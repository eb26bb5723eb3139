/** An error whose message is shown to the user, in their language. All other messages are only for developers. */
export class UserFacingError extends Error {}
