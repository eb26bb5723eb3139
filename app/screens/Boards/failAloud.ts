import { tellFailure } from 'app/components/toasts/tellFailure'

/** Tells the user of a failure before it is put. One without a text shows nothing. */
export function failAloud<Args extends unknown[], Failure>(
  failure: (message: string, ...args: Args) => Failure,
) {
  return (message: string, ...args: Args) => {
    if (message) tellFailure(message)
    return failure(message, ...args)
  }
}
