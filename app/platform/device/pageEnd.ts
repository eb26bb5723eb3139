/** A phone gives an app that is left the time to send what it has begun. */
export const keepaliveConfig = {}
