import { useEffect, useEffectEvent } from 'react'
import { Platform } from 'react-native'
import { WebView } from 'react-native-webview'
import type { PdfViewProps } from './pdfViewProps'

/** Android's web view can't show PDFs. */
const SUPPORTS_PDF = Platform.OS !== 'android'

export function PdfView({ url, onLoad, onError, style }: PdfViewProps) {
  const notifyError = useEffectEvent(onError)
  useEffect(() => {
    if (!SUPPORTS_PDF) notifyError()
  }, [])
  if (!SUPPORTS_PDF) return null
  return (
    <WebView
      source={{ uri: url }}
      onLoad={onLoad}
      onError={onError}
      onHttpError={onError}
      style={style}
    />
  )
}
