/** An answer in the host's words. Null when the space holds null, which is then sent back. */
export type FaqDescription = { value: string | null; isValid: boolean }

export const emptyDescription: FaqDescription = { value: '', isValid: false }

/** No answer is fine; a short one says too little. */
export const describeWithAtLeast =
  (length: number) =>
  (value: string | null): FaqDescription => ({
    value,
    isValid: !value || value.trim().length >= length,
  })

/** A yes or no. Null when the space holds null. */
export type FaqFlag = boolean | null
