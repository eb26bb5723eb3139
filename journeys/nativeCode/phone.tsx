import { act, configure, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Alert, Linking } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { startTestServer } from 'app/services/startTestServer'

// The default of one second is too short for a busy machine. In CI the first test also compiles the whole app, which
// takes minutes. Shorter elsewhere, so that a developer who runs a single file sees a failure soon.
configure({ asyncUtilTimeout: process.env.CI ? 300_000 : 30_000 })

/** Waits until the list has an element, and returns the last one, which is in front. */
const wait = <T,>(name: string | RegExp, list: () => T[]) =>
  waitFor(() => {
    const found = list().at(-1)
    if (!found) throw new Error(`Nothing shows ${name}`)
    return found
  })

export const findText = (text: string | RegExp) => wait(text, () => screen.queryAllByText(text))

const findId = (id: string) => wait(id, () => screen.queryAllByTestId(resolveTestID(id) ?? ''))

async function pressWhenEnabled(button: Awaited<ReturnType<typeof findText>>) {
  await waitFor(() => expect(button).toBeEnabled())
  await fireEvent.press(button)
}

export const press = async (id: string) => pressWhenEnabled(await findId(id))

export const pressText = async (text: string | RegExp) => pressWhenEnabled(await findText(text))

export const type = async (id: string, text: string) => fireEvent.changeText(await findId(id), text)

export const typeInto = async (placeholder: RegExp, text: string) =>
  fireEvent.changeText(
    await wait(placeholder, () => screen.queryAllByPlaceholderText(placeholder)),
    text,
  )

const dialogs = jest.spyOn(Alert, 'alert').mockImplementation(() => {})

/** Taps a button in the system's dialog with this text. */
export async function answerDialog(text: RegExp, answer: string) {
  const [, , buttons] = await wait(text, () =>
    dialogs.mock.calls.filter(([title, message]) => text.test(`${title} ${message}`)),
  )
  await act(async () => buttons?.find((button) => button.text === answer)?.onPress?.())
}

/** Opens a link while the app runs. */
export const followLink = (link: string) =>
  act(async () => {
    for (const [, open] of jest.mocked(Linking.addEventListener).mock.calls) {
      open({ url: `corvantia://${link}` })
    }
  })

let close = async () => {}
afterAll(() => close())

/** Leaves the app and opens it again by its icon. Android may keep the process in between. */
export async function startAgain() {
  const { App } = await import('app/App')
  await screen.unmount()
  jest.mocked(Linking.getInitialURL).mockResolvedValue(null)
  await render(<App />)
}

/** Starts the app on a phone without stored data, signed in as `user` and opened by `link` if they are given. */
export async function startPhone({ user = '', link = '' } = {}) {
  const { App } = await import('app/App')
  // Loading the screens while the app runs would block it until its requests time out.
  Object.values(await import('app/navigation/deferredScreens'))
  const server = await startTestServer()
  close = server.close
  if (user) await server.signIn(user)
  if (link) jest.mocked(Linking.getInitialURL).mockResolvedValue(`corvantia://${link}`)
  await render(<App />)
  return server
}
