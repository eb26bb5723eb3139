/*
 * Shows a venue's menu inside a bottom sheet, with a footer to close the sheet or to download and
 * share the menu. The address decides once per render whether a PDF viewer or an image is mounted,
 * and whichever it is reports back through the same pair of callbacks into one preview state. The
 * download runs separately through its hook, so a preview that failed doesn't disable the button.
 */
import { useState } from 'react'
import { Image, StyleSheet, Text, View } from 'react-native'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { Spinner } from 'app/components/buttons/Spinner'
import { closeGenericSheet } from 'app/components/sheets/genericSheet'
import { localized, textsUnder } from 'app/i18n/localized'
import { PdfView } from 'app/platform/views/pdfView'
import { typography } from 'app/theme/typography'
import { useDownloadAndShare } from './useDownloadAndShare'

const text = textsUnder('screens.listing.fsv_menu_bottom_sheet')

/** A venue's menu, as a document or a picture. */
export function FSVMenuBottomSheet({ menuUrl }: { menuUrl: string }) {
  // A lower-case .pdf counts at the very end or right before a query: menu.pdf and menu.pdf?v=2
  // are documents, menu.pdf.png is a picture.
  const isPdf = /\.pdf(\?|$)/.test(menuUrl)
  // Without an address there is nothing to load and no callback to wait for, so the state starts
  // at the error text instead of a spinner.
  const [preview, setPreview] = useState<'loading' | 'shown' | 'failed'>(
    menuUrl ? 'loading' : 'failed',
  )
  const { downloadAndShare, isDownloading, progress } = useDownloadAndShare({ menuUrl, isPdf })
  // A failure unmounts the viewer in favour of the text, so nothing here loads again until the
  // sheet is mounted anew.
  const result = { onLoad: () => setPreview('shown'), onError: () => setPreview('failed') }

  return (
    <View style={styles.sheet}>
      <View style={styles.preview}>
        {preview === 'failed' ? (
          <Text style={typography.body2}>
            {text(isPdf ? 'download_menu.error' : 'download_menu.image_error')}
          </Text>
        ) : isPdf ? (
          <PdfView url={menuUrl} {...result} style={StyleSheet.absoluteFill} />
        ) : (
          <Image
            source={{ uri: menuUrl }}
            aria-label={text('title')}
            resizeMode="contain"
            {...result}
            style={StyleSheet.absoluteFill}
          />
        )}
        {preview === 'loading' && <Spinner />}
      </View>
      <View style={styles.footer}>
        <LinkButton highlighted={false} onPress={() => closeGenericSheet()}>
          {localized('common.actions.close')}
        </LinkButton>
        {isDownloading ? (
          <View style={styles.progress}>
            <Spinner />
            <Text style={typography.body2}>{`${progress}%`}</Text>
          </View>
        ) : (
          <PrimaryButton containerStyle={styles.button} onPress={() => void downloadAndShare()}>
            {text('download_menu')}
          </PrimaryButton>
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  sheet: { flex: 1, gap: 16 },
  preview: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  progress: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 40 },
  button: { minHeight: 40 },
})
