import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react'
import type { BridgePageProps } from './bridgePageProps'

/** How long a page may take for its first call. */
const FIRST_CALL_TIMEOUT = 8000

/**
 * Browsers hide the navigation of a cross-origin frame. Pages that support browsers send their calls by
 * `postMessage`, which is accepted from the origin of `url` only.
 */
export function BridgePage({ ref, url, needsBridge, ...events }: BridgePageProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const hasCalled = useRef(false)
  const { origin } = new URL(url, window.location.href)

  useImperativeHandle(ref, () => ({
    resultForCallback: (replyId, result) =>
      frame.current?.contentWindow?.postMessage({ replyId, result: [result] }, origin),
  }))

  const handleMessage = useEffectEvent(
    ({ source, origin: sender, data }: MessageEvent<unknown>) => {
      if (source !== frame.current?.contentWindow || sender !== origin) return
      if (typeof data !== 'string') return
      hasCalled.current = true
      events.onRequest(data)
    },
  )
  const handleTimeout = useEffectEvent(() => {
    if (!hasCalled.current) events.onError()
  })
  useEffect(() => {
    const listener = (event: MessageEvent<unknown>) => handleMessage(event)
    window.addEventListener('message', listener)
    const timer = needsBridge ? setTimeout(() => handleTimeout(), FIRST_CALL_TIMEOUT) : undefined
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
