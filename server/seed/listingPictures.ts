/** The picture ids of one space, the cover first. */
export const listingPictures = (kind: string, index: number, count: number) =>
  Array.from({ length: count }, (_, view) => `${kind}-${index + 1}-${view + 1}`)
