import assert from 'node:assert/strict'
import { afterEach, test } from 'node:test'
import type { Page } from 'playwright-core'
import { findText } from 'app/i18n/textGroups'
import { texts } from 'app/i18n/texts/en-US'
import { getFormTitle, type FormName } from 'app/services/forms/formTitles'
import { waitUntilStable, startApp, until } from '../app'
import type { FormCase } from './formCase'

export type FormCases = Partial<Record<FormName, FormCase | FormCase[]>>

/** Tests that each form keeps its input through slow and failing saves. */
export function testForms(forms: FormCases) {
  const allCases = Object.entries(forms).flatMap(([name, cases]) =>
    [cases].flat().map((form) => ({ name: name as FormName, form })),
  )
  const app = startApp()
  afterEach(async () => (await app).server.control.reset())

  for (const { name, form } of allCases) {
    const { part = '', path, inputs, whileSaving } = form
    const enter = (page: Page, text: string) =>
      form.enter ? form.enter(page, text) : form.field(page).fill(text)
    const read = (page: Page) => (form.read ? form.read(page) : form.field(page).inputValue())
    const leave = async (page: Page) => {
      if (whileSaving !== 'gone') await (form.leave ? form.leave(page) : page.goBack())
    }
    const openAgain = async (page: Page) => {
      await form.open(page)
      await form.field(page).waitFor()
    }

    test(`${[name, part].join(' ').trim()}: the input stays until it is saved`, async () => {
      const { openPhone, server } = await app
      const page = await openPhone({ user: form.user, link: form.link, hasMotion: false })
      const startSlowSave = async () => {
        const release = server.control.holdRequests(path)
        const responded = page.waitForResponse((response) =>
          `${response.request().method()} ${new URL(response.url()).pathname}$`.includes(path),
        )
        await form.save(page)
        return async () => {
          release()
          await responded
          await waitUntilStable(page)
          // After a save the record is refetched. Until then the form can't be saved again.
          await until(() => server.control.pending === 0)
        }
      }
      const title = findText(texts, getFormTitle(`${name}/one/${part}`))
      // Some errors already contain the form's title.
      const titled = new RegExp(`^${title}: |^Failed to .*${title}`, 'i')

      await openAgain(page)
      await enter(page, inputs[0])
      server.control.failNext(path, 400)
      await form.save(page)
      await page
        .getByText(form.reason ?? /went wrong/)
        .first()
        .waitFor()
      if (whileSaving === 'gone') await openAgain(page)
      assert.equal(await read(page), inputs[0], 'a failed save keeps the input')

      server.control.failNext(path, 400)
      const finishWithError = await startSlowSave()
      await leave(page)
      // The toast of the first error could be mistaken for that of this one.
      const toast = page.getByText(titled)
      await toast.waitFor({ state: 'detached' })
      // The toast may be gone before the screen is stable.
      await Promise.all([toast.waitFor(), finishWithError()])
      await openAgain(page)
      assert.equal(await read(page), inputs[0], 'a late error keeps it, too')
      if (form.isOneShot && whileSaving) return

      const finishSave = await startSlowSave()
      if (form.isOneShot) {
        const field = page.getByRole('textbox').filter({ visible: true }).last()
        await field.fill(inputs[1])
        await finishSave()
        await field.waitFor({ state: 'hidden' })
        return
      }
      if (whileSaving !== 'covered') {
        if (whileSaving === 'gone') await openAgain(page)
        await enter(page, inputs[1])
        await finishSave()
        assert.equal(await read(page), inputs[1], 'a success takes away only what it has stored')
      } else {
        await finishSave()
        await form.field(page).waitFor({ state: 'hidden' })
        await form.afterSaving?.(page)
        await openAgain(page)
        await enter(page, inputs[1])
      }

      const finishLateSave = await startSlowSave()
      await leave(page)
      await openAgain(page)
      await enter(page, inputs[0])
      await finishLateSave()
      assert.equal(await read(page), inputs[0], 'a late success closes no later visit')
    })
  }
}
