/** Phones let an app finish its pending requests after the user has left it. */
export const keepaliveConfig = {}
