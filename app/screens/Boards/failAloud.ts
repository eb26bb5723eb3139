import { tellFailure } from 'app/components/toasts/tellFailure'

/** Tells the user of a failure before it is put. */
export function failAloud<Args extends unknown[], Failure>(
  failure: (message: string, ...args: Args) => Failure,
) {
  return (message: string, ...args: Args) => {
    tellFailure(message)
    return failure(message, ...args)
  }
}
