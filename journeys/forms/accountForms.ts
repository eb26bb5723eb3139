/*
 * Describes three account forms as data and small page steps: who opens them, how they are filled,
 * and which request saves them. The phone form builds on the account form, reusing its `open` to
 * reach the profile.
 */
import { byId } from '../app'
import type { FormCase } from './formCase'

export const accountForms = {
  account: {
    user: 'guest-3',
    link: '',
    async open(page) {
      await page.getByRole('tab', { name: 'Account' }).click()
      await byId(page, 'userAvatar').first().click()
    },
    field: (page) => byId(page, 'professionTxt'),
    inputs: ['Painter', 'Potter'],
    save: (page) => byId(page, 'saveBtn').click(),
    path: 'PUT /v1/profiles/me',
  },
  billingAddress: {
    user: 'guest-2',
    link: '',
    async open(page) {
      await byId(page, 'saveAddBtn').waitFor({ state: 'detached' })
      // `isVisible` doesn't wait, so the previous editor has to be gone first. When the billing
      // page is still open, the way through the tabs is skipped.
      if (!(await page.getByText('Billing information').isVisible())) {
        await page.getByRole('tab', { name: 'Account' }).click()
        await page.getByText('Payments', { exact: true }).click()
      }
      // The row is named after its address, so the pattern matches both inputs, "1 Main Street"
      // and "2 Mill Road".
      await page.getByRole('button', { name: /Street|Road/ }).click()
    },
    field: (page) => byId(page, 'addressTxt'),
    inputs: ['1 Main Street', '2 Mill Road'],
    save: (page) => byId(page, 'saveAddBtn').filter({ visible: true }).click(),
    path: '/v1/fees/profiles/fee-1',
    reason: /Failed to update billing address/,
    whileSaving: 'covered',
  },
  phone: {
    user: 'guest-3',
    link: '',
    async open(page) {
      if (!(await byId(page, 'phoneNumberUpdateBtn').isVisible()))
        await accountForms.account.open(page)
      await byId(page, 'phoneNumberUpdateBtn').click()
    },
    field: (page) => byId(page, 'phoneNumberInput'),
    inputs: ['(415) 555-2671', '(415) 555-2672'],
    save: (page) => byId(page, 'verifyBtn').click(),
    path: 'PUT /v1/profiles/me',
  },
} satisfies Record<string, FormCase>
