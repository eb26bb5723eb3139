const TOO_MANY_BYTES = 10_000_000

/** Whether the image service takes a picked photo. One of unknown size it may refuse. */
export const validateImageSize = ({ fileSize }: { fileSize?: number | null }) =>
  typeof fileSize === 'number' && fileSize < TOO_MANY_BYTES
