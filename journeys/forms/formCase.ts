import type { Locator, Page } from 'playwright-core'

/** How the journeys fill in and save a form that waits for the server's response. */
export type FormCase = {
  /** Tells forms with the same name apart: the part of the form's key after the record. */
  part?: string
  /** The id of a user of the local server. */
  user: string
  /** Opens the screen that leads to the form. */
  link: string
  open: (page: Page) => Promise<unknown>
  /** One of its fields or switches. */
  field: (page: Page) => Locator
  /** Two valid values. */
  inputs: [string, string]
  /** Enters a value, if filling in `field` is not enough. */
  enter?: (page: Page, value: string) => Promise<unknown>
  /** Reads the value, if it isn't the input value of `field`. */
  read?: (page: Page) => Promise<string | null>
  save: (page: Page) => Promise<unknown>
  /**
   * The request that saves the form: the start of its path. The method comes first if other requests have the
   * same path, and a "$" last if other paths start with it.
   */
  path: string
  /** Closes the form without saving. Default: the browser's Back. */
  leave?: (page: Page) => Promise<unknown>
  /** The error that an open form shows when the save fails. */
  reason?: RegExp
  /**
   * The form takes no input while it is saving: it is `gone` at once, or `covered` until the response and
   * closed on success.
   */
  whileSaving?: 'gone' | 'covered'
  /** Closes what opens after a successful save. */
  afterSaving?: (page: Page) => Promise<unknown>
  /** Can be saved only once, such as a cancellation: the form then closes, even if it was edited meanwhile. */
  isOneShot?: true
}
