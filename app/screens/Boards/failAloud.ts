import { NotifyUser } from 'app/components/toasts/NotifyUser'

/** Tells the user of a failure before it is put. One without a text shows nothing. */
export function failAloud<Args extends unknown[], Failure>(
  failure: (message: string, ...args: Args) => Failure,
) {
  return (message: string, ...args: Args) => {
    if (message) NotifyUser(message, 'danger')
    return failure(message, ...args)
  }
}
