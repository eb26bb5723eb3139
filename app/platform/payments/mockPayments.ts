import { showDialog } from 'app/platform/views/dialog'
import type { Payments } from './payments'

/** The last digits of a test card tell the local server which outcome to simulate. */
const testCards = {
  '4242424242424242': '•••• 4242',
  '4000000000009995': '•••• 9995 (no money)',
  '4000000000000002': '•••• 0002 (declined)',
  '4000002500003155': '•••• 3155 (asks the bank)',
  '4000000000000341': '•••• 0341 (declined later)',
  '4000000000000060': '•••• 0060 (takes a minute)',
  '4000000000000061': '•••• 0061 (declined after a minute)',
}

const isTestCard = (number: string): number is keyof typeof testCards => number in testCards

const CANCEL = 'Cancel'
const cancel = { text: CANCEL, style: 'cancel' as const }
const canceled = { error: { message: 'Canceled' } }

let cardInput = { number: '', expiration: '' }
let chosenMethod = ''
let offered: { text: string; label: string; methodId: string }[] = []

/** The card field keeps the card here: the app itself never sees it. */
export function setCardInput(card: typeof cardInput) {
  cardInput = card
}

async function confirmWithBank(title: string) {
  const question = 'Your bank wants to know that it is you.'
  return (await showDialog(title, question, [cancel, { text: 'Confirm' }])) === 'Confirm'
}

/** Mocks the payment service by dialogs, for the payments of the local server. */
export const mockPayments: Payments = {
  async setUpPaymentSheet({ method }) {
    chosenMethod = ''
    const name = method.charAt(0).toUpperCase() + method.slice(1)
    offered =
      method === 'card'
        ? Object.entries(testCards).map(([number, text]) => {
            const last4 = number.slice(-4)
            return { text, label: `••••${last4}`, methodId: `method-${last4}` }
          })
        : [{ text: name, label: name, methodId: `method-${method}` }]
    return {}
  },
  async presentPaymentSheet() {
    const buttons = [...offered.map(({ text }) => ({ text })), cancel]
    // Android's dialogs have room for three buttons only: there the user cancels by Back.
    const answer = await showDialog('Test payment', '', buttons, { cancelable: true })
    const option = offered.find(({ text }) => text === answer)
    if (!option) return canceled
    chosenMethod = option.methodId
    return { option: { label: option.label, image: '' } }
  },
  async confirmPaymentSheet() {
    return chosenMethod ? { methodId: chosenMethod } : { error: { message: 'Nothing is chosen' } }
  },
  isWalletSupported: async () => true,
  hasSheet: true,
  async createWalletMethod({ merchant, majorAmount, currency }) {
    const amount = `${majorAmount.toFixed(2)} ${currency}`
    const answer = await showDialog('Test wallet', `${merchant}: ${amount}`, [
      cancel,
      { text: 'Pay' },
    ])
    return answer === 'Pay' ? { methodId: 'method-wallet-4242' } : canceled
  },
  async createCardToken() {
    const { number, expiration } = cardInput
    if (!isTestCard(number)) return { error: { message: 'Not a test card' } }
    const last4 = number.slice(-4)
    return { tokenId: `token-${expiration}-${last4}`, last4 }
  },
  confirmCardSetup: async () => ((await confirmWithBank('Confirm this card')) ? {} : canceled),
  // Confirming alone doesn't pay: the server decides whether the card is authorised.
  confirmCardPayment: async (secret) =>
    (await confirmWithBank('Confirm this payment')) ? { paymentIntent: { id: secret } } : canceled,
}
