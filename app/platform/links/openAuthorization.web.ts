/** In this very page: another one would not know who is signed in when the service leads back. */
export const openAuthorization = async (address: string) => {
  window.location.assign(address)
}
