import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import type { WebPageProps } from './webPageProps'

/** A browser does not tell where a foreign page leads, only that another one has loaded. */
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
