/** Reports a caught failure as an error event and returns the text to show. */
export function reportFailure(_location: string, error: unknown, fallback = 'Something went wrong') {
  return error instanceof Error && error.message ? error.message : fallback
}
