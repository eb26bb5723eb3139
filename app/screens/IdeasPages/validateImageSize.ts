const TOO_MANY_BYTES = 10_000_000

/** Whether the image service accepts a photo. It may reject one of unknown size, which is invalid here. */
export const validateImageSize = ({ fileSize }: { fileSize?: number | null }) =>
  typeof fileSize === 'number' && fileSize < TOO_MANY_BYTES
