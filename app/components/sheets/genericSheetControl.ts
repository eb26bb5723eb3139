import type { AppSheetContent, AppSheetMessage } from './appSheets'
import type { GenericSheetOptions } from './genericSheet'
import type { SheetHandle } from './sheetHandle'

/** How long a sheet that is replaced stays away before the next one rises. */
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

/** Decides when the app-wide sheet shows what. `draw` is told what stands in the sheet. */
export function createGenericSheetControl(
  sheet: Pick<SheetHandle, 'expand' | 'close'>,
  draw: (content: SheetContent | null) => void,
) {
  let content: SheetContent | null = null
  let isLeaving = false
  let waiting: ReturnType<typeof setTimeout>[] = []

  function open(next: SheetContent) {
    content = next
    // The old content stays in its sheet until that is out of sight.
    if (!isLeaving) draw(next)
    sheet.expand()
  }

  function close(then?: () => void) {
    content = null
    isLeaving = true
    sheet.close(() => {
      isLeaving = false
      draw(content)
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
        waiting.push(setTimeout(() => open(next), REPLACE_DELAY))
      } else {
        open(next)
      }
    },
    /** Something from outside opens another screen: what was about to rise would lie over it. */
    forgetWaiting() {
      waiting.forEach(clearTimeout)
      waiting = []
    },
    /** The sheet has closed; when nobody asked for it, the user has dismissed it. */
    closed() {
      if (isLeaving) return
      const dismissed = content
      close()
      dismissed?.options.onDismiss?.()
    },
  }
}
