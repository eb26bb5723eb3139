import { StyleSheet } from 'react-native'
import type { PdfViewProps } from './pdfViewProps'

/** A browser shows its own message where the document is missing. */
export const PdfView = ({ url, onLoad, style }: PdfViewProps) => (
  <iframe
    src={url}
    title={url}
    onLoad={onLoad}
    style={{ border: 0, ...(StyleSheet.flatten(style) as object) }}
  />
)
