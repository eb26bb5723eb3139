import { convertToBuffer } from 'app/basics/converters'
import { localized } from 'app/i18n/localized'
import { showDialog } from 'app/platform/views/dialog'

const people = [
  { name: 'priya', email: 'priya@example.com', firstName: 'Priya', lastName: 'Raman' },
  { name: 'sam', email: 'sam@example.com', firstName: 'Sam', lastName: 'Rivers' },
]

/** Mocks the sign-in services in a browser: a dialog offers two accounts. Undefined when the user cancels. */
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
  // The token contains the account, which the local server reads from it.
  const token = convertToBuffer(JSON.stringify({ id, email: account.email }))
  return { ...account, id, token }
}
