/** An error whose text is for people, in their language. That of any other error is for developers alone. */
export class UserFacingError extends Error {}
