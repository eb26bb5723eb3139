/** The text's UTF-8 bytes in Base64. */
export const convertToBuffer = (words: string) =>
  btoa(Array.from(new TextEncoder().encode(words), (byte) => String.fromCharCode(byte)).join(''))

/**
 * The text that `convertToBuffer` wrote.
 * @public
 */
export const convertFromBuffer = (base64: string) =>
  new TextDecoder().decode(Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0)))

/** Places and metros of the server and of the places service. */
export const convertLocation = <Place extends { place_id?: string | null }>(
  places?: Place[] | null,
) => (places ?? []).map((place) => ({ ...place, placeId: place.place_id || null }))
