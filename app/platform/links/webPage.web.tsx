import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import type { WebPageProps } from './webPageProps'

/** Browsers hide the URL of a cross-origin frame, and only report that another page has loaded. */
export function WebPage({ url, onLeave, style }: WebPageProps) {
  const isLoaded = useRef(false)
  return (
    <iframe
      src={url}
      title={url}
      style={{ border: 0, ...(StyleSheet.flatten(style) as object) }}
      onLoad={() => {
        if (isLoaded.current) onLeave?.()
        isLoaded.current = true
      }}
    />
  )
}
