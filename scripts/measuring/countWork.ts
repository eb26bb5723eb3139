import type { Page } from 'playwright-core'

type Fiber = {
  flags: number
  memoizedProps: object | null
  alternate: Fiber | null
  child: Fiber | null
  sibling: Fiber | null
}
type ReadModule = (...all: unknown[]) => void
type Define = (read: ReadModule, ...rest: unknown[]) => void

const nothing = { drawn: 0, commits: 0, modules: 0, property: '' }

/** Runs in the page before the app. */
function count(work: typeof nothing) {
  const look = (first: Fiber | null) => {
    for (let fiber = first; fiber; fiber = fiber.sibling) {
      const isCounted = !work.property || work.property in (fiber.memoizedProps ?? {})
      // React marks what it has drawn with the lowest flag.
      if (fiber.flags & 1 && isCounted) work.drawn++
      if (fiber.child !== fiber.alternate?.child) look(fiber.child)
    }
  }
  // React tells its developer tools of every change.
  const tools = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberUnmount() {},
    onCommitFiberRoot(_id: number, root: { current: Fiber }) {
      work.commits++
      look(root.current.child)
    },
  }
  Object.assign(window, { work, __REACT_DEVTOOLS_GLOBAL_HOOK__: tools })

  // The bundle hands each of its modules to this function, which keeps it until it is needed.
  let define: Define
  Object.defineProperty(window, '__d', {
    get: () => define,
    set(original: Define) {
      define = (read, ...rest) =>
        original(
          (...all) => {
            work.modules++
            read(...all)
          },
          ...rest,
        )
    },
  })
}

/** Counts from its next start on what the app does: that is the same on any machine. */
export async function countWork(page: Page) {
  // The runner of this script wraps functions in a helper that a page lacks.
  await page.addInitScript('globalThis.__name = (run) => run')
  await page.addInitScript(count, nothing)
}

/** What was counted since the last time. The next one may be only of components with a property of this name. */
export const takeWork = (page: Page, property = '') =>
  page.evaluate(
    ([nothing, property]) => {
      const { work } = window as unknown as { work: typeof nothing }
      const { drawn, commits, modules } = work
      Object.assign(work, nothing, { property })
      return { drawn, commits, modules }
    },
    [nothing, property] as const,
  )
