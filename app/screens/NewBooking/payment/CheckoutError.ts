import type { BookingProblem } from 'app/screens/Account/TransactProblemSubject'

/** An error of the checkout. `problem` is the dialog that explains it; null if the guest has seen one already. */
export class CheckoutError extends Error {
  problem: BookingProblem | null
  constructor(message: string, problem: BookingProblem | null = { message }) {
    super(message)
    this.problem = problem
  }
}
