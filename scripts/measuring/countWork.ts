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

const nothing = { rendered: 0, commits: 0, modules: 0, property: '' }

/** Runs in the page before the app. */
function count(work: typeof nothing) {
  const visit = (first: Fiber | null) => {
    for (let fiber = first; fiber; fiber = fiber.sibling) {
      const isCounted = !work.property || work.property in (fiber.memoizedProps ?? {})
      // React sets the lowest flag on fibers that it has rendered.
      if (fiber.flags & 1 && isCounted) work.rendered++
      if (fiber.child !== fiber.alternate?.child) visit(fiber.child)
    }
  }
  // React calls this hook of its developer tools on every commit.
  const tools = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberUnmount() {},
    onCommitFiberRoot(_id: number, root: { current: Fiber }) {
      work.commits++
      visit(root.current.child)
    },
  }
  Object.assign(window, { work, __REACT_DEVTOOLS_GLOBAL_HOOK__: tools })

  // The bundle registers each module with Metro's `__d`, and evaluates it when it is first required.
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

/** Counts renders, commits and evaluated modules from the next page load on. These are the same on any machine. */
export async function countWork(page: Page) {
  // tsx wraps functions in this helper, which the page doesn't have.
  await page.addInitScript('globalThis.__name = (run) => run')
  await page.addInitScript(count, nothing)
}

/** Returns the counts since the last call. `property` limits the next counts to components with this prop. */
export const takeWork = (page: Page, property = '') =>
  page.evaluate(
    ([nothing, property]) => {
      const { work } = window as unknown as { work: typeof nothing }
      const { rendered, commits, modules } = work
      Object.assign(work, nothing, { property })
      return { rendered, commits, modules }
    },
    [nothing, property] as const,
  )
