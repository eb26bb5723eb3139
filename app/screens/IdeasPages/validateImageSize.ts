const TOO_MANY_BYTES = 10_000_000

/** Whether the image service accepts a photo. One of unknown size might be rejected, so it is invalid. */
export const validateImageSize = ({ fileSize }: { fileSize?: number | null }) =>
  typeof fileSize === 'number' && fileSize < TOO_MANY_BYTES
