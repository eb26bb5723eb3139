import type { AppSheetContent, AppSheetMessage } from './appSheets'
import type { GenericSheetOptions } from './genericSheet'
import type { SheetHandle } from './sheetHandle'

/** The delay in milliseconds between closing a sheet and opening the one that replaces it. */
const REPLACE_DELAY = 700

export const defaultOptions: GenericSheetOptions = {
  title: '',
  subtitle: '',
  testID: '',
  showCloseButton: false,
  roundedTopCorners: false,
  showHandle: true,
  fullscreen: false,
  enablePanDownToClose: true,
  backdropPressBehavior: 'close',
}

export type SheetContent = AppSheetContent<GenericSheetOptions>

/** Decides when the app-wide sheet shows what. Calls `setContent` with the content to render. */
export function createGenericSheetControl(
  sheet: Pick<SheetHandle, 'expand' | 'close'>,
  setContent: (content: SheetContent | null) => void,
) {
  let content: SheetContent | null = null
  let isLeaving = false
  let pending: ReturnType<typeof setTimeout>[] = []

  function open(next: SheetContent) {
    content = next
    // The old content stays rendered until its sheet has closed.
    if (!isLeaving) setContent(next)
    sheet.expand()
  }

  function close(then?: () => void) {
    content = null
    isLeaving = true
    sheet.close(() => {
      isLeaving = false
      setContent(content)
      then?.()
    })
  }

  return {
    receive(message: AppSheetMessage<GenericSheetOptions>) {
      if (message.action === 'close') {
        close(message.then)
        return
      }
      const next = {
        component: message.component,
        options: { ...defaultOptions, ...message.options },
      }
      if (content) {
        close()
        pending.push(setTimeout(() => open(next), REPLACE_DELAY))
      } else {
        open(next)
      }
    },
    /** For a deep link that opens another screen: a sheet that is about to open would cover it. */
    cancelPending() {
      pending.forEach(clearTimeout)
      pending = []
    },
    /** Called when the sheet has closed. If the app has not closed it, the user has dismissed it. */
    closed() {
      if (isLeaving) return
      const dismissed = content
      close()
      dismissed?.options.onDismiss?.()
    },
  }
}
