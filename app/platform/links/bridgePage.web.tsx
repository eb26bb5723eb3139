import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react'
import type { BridgePageProps } from './bridgePageProps'

/** How long a page may take for its first call. */
const PATIENCE_MS = 8000

/**
 * A browser lets nobody see where a foreign page goes. A page that knows of browsers sends its calls
 * as messages, which only the page at the given address can do.
 */
export function BridgePage({ ref, url, needsBridge, ...events }: BridgePageProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const hasCalled = useRef(false)
  const { origin } = new URL(url, window.location.href)

  useImperativeHandle(ref, () => ({
    resultForCallback: (replyId, result) =>
      frame.current?.contentWindow?.postMessage({ replyId, result: [result] }, origin),
  }))

  const hear = useEffectEvent(({ source, origin: sender, data }: MessageEvent<unknown>) => {
    if (source !== frame.current?.contentWindow || sender !== origin) return
    if (typeof data !== 'string') return
    hasCalled.current = true
    events.onRequest(data)
  })
  const giveUp = useEffectEvent(() => {
    if (!hasCalled.current) events.onError()
  })
  useEffect(() => {
    const listener = (event: MessageEvent<unknown>) => hear(event)
    window.addEventListener('message', listener)
    const timer = needsBridge ? setTimeout(() => giveUp(), PATIENCE_MS) : undefined
    return () => {
      window.removeEventListener('message', listener)
      clearTimeout(timer)
    }
  }, [needsBridge])

  return (
    <iframe
      ref={frame}
      src={url}
      title={url}
      style={{ flex: 1, border: 0 }}
      onLoad={() => events.onLoaded()}
    />
  )
}
