/*
 * Keeps a web view on one URL: a navigation elsewhere is stopped and reported through `onLeave`.
 */
import { useRef } from 'react'
import { WebView } from 'react-native-webview'
import type { WebPageProps } from './webPageProps'

/** A web page inside the app. */
export function WebPage({ url, onLeave, style }: WebPageProps) {
  const page = useRef<WebView>(null)
  return (
    <WebView
      ref={page}
      source={{ uri: url }}
      style={style}
      onNavigationStateChange={({ url: next }) => {
        // Events for the page itself are no departure.
        if (next === url) return
        page.current?.stopLoading()
        onLeave?.()
      }}
    />
  )
}
