/*
 * Switches the language of an open screen and compares it with the same screen opened afresh in
 * German. Each run collects the English texts, types into the editable fields, changes the locale
 * and collects the texts again. It then unmounts everything and opens the screen a second time as
 * the reference. A text that stayed English shows up as one that the reference lacks.
 */
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react'
import { setPreferredLangSuccess } from 'app/screens/Account/languageSlice'
import { renderNavigator, openScreen } from 'app/store/renderNavigator'
import { saveAppLocale } from './saveAppLocale'

// The locale outlives a test, and the next one must open its screen in English.
afterEach(() => saveAppLocale('en-US'))

/** All texts of the page, including hidden and covered parts. */
function readPage() {
  const texts: string[] = []
  const walk = (node: Node) => {
    if (node instanceof Text) texts.push(node.data)
    if (node instanceof Element) {
      for (const name of ['aria-label', 'placeholder', 'title']) {
        texts.push(node.getAttribute(name) ?? '')
      }
    }
    node.childNodes.forEach(walk)
  }
  walk(document.body)
  return texts.filter(Boolean)
}

async function open(name: string) {
  const store = await renderNavigator({ user: 'guest' })
  // The search results are pre-rendered while the user is idle here, and are part of the page.
  await screen.findByTestId('numberOfSpacesLbl')
  await openScreen(name)
  return store
}

test.each(['SearchScreen', 'SearchDateTimeScreen', 'AccountEditScreen', 'CreateBoardScreen'])(
  '%s and the screens beside it change their language, and keep the user’s input',
  async (name) => {
    const store = await open(name)
    // Some parts render a moment later.
    await act(() => new Promise((resolve) => setTimeout(resolve, 300)))
    const english = readPage()
    const fields = screen
      .queryAllByRole<HTMLInputElement>('textbox')
      .filter(({ readOnly }) => !readOnly)
    for (const field of fields) fireEvent.change(field, { target: { value: 'Typed' } })
    // The asynchronous `act` lets the renders that follow both changes finish before the page is
    // read.
    await act(async () => {
      saveAppLocale('de-DE')
      store.dispatch(setPreferredLangSuccess('de-DE'))
    })
    const changed = readPage()
    // A field that was mounted anew would leave its old element disconnected, and its input would
    // be lost.
    expect(fields.filter(({ isConnected, value }) => !isConnected || value !== 'Typed')).toEqual([])
    cleanup()
    await open(name)
    // Without this check the test would also pass if the language never changed, as both pages
    // would be English.
    expect(changed).not.toEqual(english)
    await waitFor(() => {
      const german = readPage()
      // The comparison goes one way and is retried, because the fresh page may still be rendering
      // some of its parts.
      expect(changed.filter((text) => !german.includes(text))).toEqual([])
    })
  },
)
