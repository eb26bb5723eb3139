import type { Locator, Page } from 'playwright-core'

/** How a form is filled in. It holds for one that waits for an answer of the server. */
export type FormCase = {
  /** Which one it is of those that share a name: what follows the record in its key. */
  part?: string
  /** Who fills it in: somebody of the local server. */
  user: string
  /** Leads to the screen from which the form is opened. */
  link: string
  open: (page: Page) => Promise<unknown>
  /** A field of it, or one of its switches. */
  field: (page: Page) => Locator
  /** Two things that can be typed, and stored. */
  words: [string, string]
  /** Types, where it takes more than filling in the field. */
  type?: (page: Page, words: string) => Promise<unknown>
  /** What stands in it, where that isn't the value of the field. */
  read?: (page: Page) => Promise<string | null>
  save: (page: Page) => Promise<unknown>
  /**
   * The request that stores the words: how its path begins, after its method where others share the path, and
   * with a "$" at its end where others begin with it.
   */
  path: string
  /** Leaves the open form without a save; without this, the browser's Back does. */
  leave?: (page: Page) => Promise<unknown>
  /** What an open form says when the server refuses the words. */
  reason?: RegExp
  /**
   * From the press that saves, nothing can be typed until the answer: the form is `gone`, or `covered` and
   * gone with the success.
   */
  whileSaving?: 'gone' | 'covered'
  /** Closes what the success opens. */
  afterSaving?: (page: Page) => Promise<unknown>
  /** What is stored can't be stored again, as a cancellation: the form closes then, whatever is typed meanwhile. */
  isOnce?: true
}
