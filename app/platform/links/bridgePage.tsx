import { useImperativeHandle, useRef } from 'react'
import { StyleSheet } from 'react-native'
import { WebView } from 'react-native-webview'
import { bridgeAnswer } from './bridgeAnswer'
import { isBridgeCall, type BridgePageProps } from './bridgePageProps'

/** A web page that calls the app, and leaves nothing behind when it closes. */
export function BridgePage({ ref, url, locale, onRequest, ...events }: BridgePageProps) {
  const page = useRef<WebView>(null)
  useImperativeHandle(ref, () => ({
    resultForCallback: (replyId, result) =>
      page.current?.injectJavaScript(bridgeAnswer(url, replyId, result)),
  }))
  return (
    <WebView
      ref={page}
      source={{ uri: url, headers: { Cookie: `preferred_locale=${locale}` } }}
      incognito
      cacheEnabled={false}
      // Others would be opened outside, unseen by the handler: among them the calls.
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
