import assert from 'node:assert/strict'
import { afterEach, test } from 'node:test'
import type { Page } from 'playwright-core'
import { findText } from 'app/i18n/textGroups'
import { texts } from 'app/i18n/texts/en-US'
import { getFormTitle, type FormName } from 'app/services/forms/formTitles'
import { atRest, startApp, until } from '../app'
import type { FormCase } from './formCase'

export type FormCases = Partial<Record<FormName, FormCase | FormCase[]>>

/** Types into these forms, and lets the server be slow and unwilling. */
export function walkForms(forms: FormCases) {
  const own = Object.entries(forms).flatMap(([name, cases]) =>
    [cases].flat().map((form) => ({ name: name as FormName, form })),
  )
  const app = startApp()
  afterEach(async () => (await app).server.control.reset())

  for (const { name, form } of own) {
    const { part = '', path, words, whileSaving } = form
    const type = (page: Page, text: string) =>
      form.type ? form.type(page, text) : form.field(page).fill(text)
    const read = (page: Page) => (form.read ? form.read(page) : form.field(page).inputValue())
    const leave = async (page: Page) => {
      if (whileSaving !== 'gone') await (form.leave ? form.leave(page) : page.goBack())
    }
    const openAgain = async (page: Page) => {
      await form.open(page)
      await form.field(page).waitFor()
    }

    test(`${[name, part].join(' ').trim()}: what is typed stays until it is stored`, async () => {
      const { openPhone, server } = await app
      const page = await openPhone({ user: form.user, link: form.link, hasMotion: false })
      const saveLate = async () => {
        const answer = server.control.holdResponses(path)
        const answered = page.waitForResponse((response) =>
          `${response.request().method()} ${new URL(response.url()).pathname}$`.includes(path),
        )
        await form.save(page)
        return async () => {
          answer()
          await answered
          await atRest(page)
          // What is stored is read anew, and until then the form takes no other save.
          await until(() => server.control.pending === 0)
        }
      }
      const title = findText(texts, getFormTitle(`${name}/one/${part}`))
      // Some reasons name the form themselves.
      const titled = new RegExp(`^${title}: |^Failed to .*${title}`, 'i')

      await openAgain(page)
      await type(page, words[0])
      server.control.failNext(path, 400)
      await form.save(page)
      await page
        .getByText(form.reason ?? /went wrong/)
        .first()
        .waitFor()
      if (whileSaving === 'gone') await openAgain(page)
      assert.equal(await read(page), words[0], 'a refusal leaves the words')

      server.control.failNext(path, 400)
      const refuse = await saveLate()
      await leave(page)
      // What told of the first refusal would be taken for the news of this one.
      const news = page.getByText(titled)
      await news.waitFor({ state: 'detached' })
      // A toast doesn't wait until all has come to rest.
      await Promise.all([news.waitFor(), refuse()])
      await openAgain(page)
      assert.equal(await read(page), words[0], 'a late refusal leaves them too')
      if (form.isOnce && whileSaving) return

      const store = await saveLate()
      if (form.isOnce) {
        const field = page.getByRole('textbox').filter({ visible: true }).last()
        await field.fill(words[1])
        await store()
        await field.waitFor({ state: 'hidden' })
        return
      }
      if (whileSaving !== 'covered') {
        if (whileSaving === 'gone') await openAgain(page)
        await type(page, words[1])
        await store()
        assert.equal(await read(page), words[1], 'a success takes away only what it has stored')
      } else {
        await store()
        await form.field(page).waitFor({ state: 'hidden' })
        await form.afterSaving?.(page)
        await openAgain(page)
        await type(page, words[1])
      }

      const storeLate = await saveLate()
      await leave(page)
      await openAgain(page)
      await type(page, words[0])
      await storeLate()
      assert.equal(await read(page), words[0], 'a late success closes no later visit')
    })
  }
}
