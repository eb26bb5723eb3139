/** In the same tab: a new one would not have the user's session when the service redirects back. */
export const openAuthorization = async (url: string) => {
  window.location.assign(url)
}
