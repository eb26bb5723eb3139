import { convertToBuffer } from 'app/basics/converters'
import { localized } from 'app/i18n/localized'
import { showDialog } from 'app/platform/views/dialog'

const people = [
  { name: 'priya', email: 'priya@example.com', firstName: 'Priya', lastName: 'Raman' },
  { name: 'sam', email: 'sam@example.com', firstName: 'Sam', lastName: 'Rivers' },
]

/**
 * No sign-in service answers in a browser: a dialog plays it, with two accounts to choose from.
 * Gives nothing when the user cancels.
 */
export async function chooseAccount(service: 'Apple' | 'Facebook' | 'Google') {
  const cancel = localized('common.actions.alerts.cancel')
  const chosen = await showDialog(
    service,
    '',
    [...people.map(({ email }) => ({ text: email })), { text: cancel, style: 'cancel' }],
    { cancelable: true },
  )
  const person = people.find(({ email }) => email === chosen)
  if (!person) return undefined
  const { name, ...account } = person
  const id = `${service.toLowerCase()}-${name}`
  // The local server reads the token, which is the account itself.
  const token = convertToBuffer(JSON.stringify({ id, email: account.email }))
  return { ...account, id, token }
}
