/** The text's UTF-8 bytes in Base64. */
export const convertToBuffer = (text: string) =>
  btoa(Array.from(new TextEncoder().encode(text), (byte) => String.fromCharCode(byte)).join(''))

/**
 * Decodes a text that `convertToBuffer` has encoded.
 * @public
 */
export const convertFromBuffer = (base64: string) =>
  new TextDecoder().decode(Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0)))

/** Adds `placeId` to places and metros, in which the server and the places service call it `place_id`. */
export const convertLocation = <Place extends { place_id?: string | null }>(
  places?: Place[] | null,
) => (places ?? []).map((place) => ({ ...place, placeId: place.place_id || null }))
