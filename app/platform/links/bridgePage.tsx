import { useImperativeHandle, useRef } from 'react'
import { StyleSheet } from 'react-native'
import { WebView } from 'react-native-webview'
import { isBridgeCall, type BridgePageProps } from './bridgePageProps'
import { bridgeReplyScript } from './bridgeReplyScript'

/** A web page that can call the app. It leaves no cookies or cache behind when it closes. */
export function BridgePage({ ref, url, locale, onRequest, ...events }: BridgePageProps) {
  const page = useRef<WebView>(null)
  useImperativeHandle(ref, () => ({
    resultForCallback: (replyId, result) =>
      page.current?.injectJavaScript(bridgeReplyScript(url, replyId, result)),
  }))
  return (
    <WebView
      ref={page}
      source={{ uri: url, headers: { Cookie: `preferred_locale=${locale}` } }}
      incognito
      cacheEnabled={false}
      // Otherwise URLs of other schemes, such as the page's calls, open outside of the app, and the handler
      // never sees them.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) => onRequest(request.url)}
      onLoadEnd={() => events.onLoaded()}
      onError={({ nativeEvent }) => {
        if (!isBridgeCall(nativeEvent.url)) events.onError()
      }}
      style={styles.page}
    />
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
