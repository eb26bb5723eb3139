export type Subject<T> = {
  next(value: T): void
  subscribe(listener: (value: T) => void): () => void
}

/**
 * An event emitter (a Subject in RxJS): it calls the current listeners with a value, and keeps none for later ones.
 */
export function createSubject<T>(): Subject<T> {
  const listeners = new Set<(value: T) => void>()
  return {
    next(value) {
      for (const listener of [...listeners]) listener(value)
    },
    subscribe(listener) {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
  }
}

/** Like `createSubject`, but a new listener is called with the latest value at once. */
export function createBehaviorSubject<T>(initial: T): Subject<T> {
  const subject = createSubject<T>()
  let latest = initial
  return {
    next(value) {
      latest = value
      subject.next(value)
    },
    subscribe(listener) {
      const stop = subject.subscribe(listener)
      listener(latest)
      return stop
    },
  }
}
