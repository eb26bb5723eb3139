/** A browser drops what a page has not sent yet when it is closed or loaded anew, but for this. */
export const keepaliveConfig = { fetchOptions: { keepalive: true } }
