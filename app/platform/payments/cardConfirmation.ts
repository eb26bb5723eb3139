import { showDialog } from 'app/platform/views/dialog'

export type CardConfirmation = { paymentIntent?: { id: string }; error?: { message: string } }

const CONFIRM = 'Confirm'

/**
 * Plays the question of a card's issuer, for the local server's payments. The answer alone pays
 * nothing: the server says whether the card is authorised.
 */
export async function confirmCardPayment(clientSecret: string): Promise<CardConfirmation> {
  const answer = await showDialog(
    'Confirm this payment',
    'Your bank wants to know that it is you.',
    [{ text: 'Cancel', style: 'cancel' }, { text: CONFIRM }],
  )
  return answer === CONFIRM
    ? { paymentIntent: { id: clientSecret } }
    : { error: { message: 'Not confirmed' } }
}
