/*
 * Shows the uploads of a draft in two lists: photos in a row that scrolls sideways, other files in
 * a column. The uploads and the handlers come from the parent, so a retry or a removal goes up and
 * returns as a new list. Both lists scroll by themselves to a failed upload, which might otherwise
 * be out of view.
 */
import { useEffect, useRef, type ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Spinner } from 'app/components/buttons/Spinner'
import { RemovalShield } from 'app/components/layout/PressShield'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { RetryIcon } from 'app/icons/namedIcons'
import { Picture } from 'app/platform/views/picture'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { FileAttachment } from './FileAttachment'
import { RemoveButton } from './RemoveButton'
import type { Upload, useUploads } from './useUploads'

/**
 * Taken from the hook's own type, so a change to retry or remove there is checked here as well.
 */
type Handlers = Pick<ReturnType<typeof useUploads>, 'retry' | 'remove'>

/**
 * Shows the local file, so the picture is visible before its upload has ended. The remove button
 * stays available in every state and comes last, above the spinner and the retry layer.
 */
function PicturePreview({ upload, retry, remove }: Handlers & { upload: Upload }) {
  const { id, file, state } = upload
  return (
    <View
      style={styles.picture}
      testID={resolveTestID(testIDs.screens.messageChatStream.components.imageAttachment.container)}
    >
      <Picture source={{ uri: file.uri }} style={styles.image} />
      {state === 'uploading' && <Spinner color={colorTokens.baseWhite} style={styles.overlay} />}
      {state === 'upload_failed' && (
        <TouchableOpacity
          role="button"
          aria-label={`${localized('components.load_failure.try_again')}: ${file.name}`}
          activeOpacity={opacityTokens.active}
          onPress={() => void retry(upload)}
          style={styles.overlay}
        >
          <RetryIcon width={20} color={colorTokens.baseWhite} />
        </TouchableOpacity>
      )}
      <View style={styles.remove}>
        <RemoveButton name={file.name} onPress={() => remove(id)} />
      </View>
    </View>
  )
}

/**
 * The uploads must be the ones shown as children, in the same order, because the scroll position
 * is worked out from them.
 */
type UploadListProps = { uploads: Upload[]; horizontal?: boolean; children: ReactNode }

/** A horizontal or vertical list of uploads. It scrolls to one that has failed. */
function UploadList({ uploads, horizontal = false, children }: UploadListProps) {
  const view = useRef<ScrollView>(null)
  // The length of the content along the scroll direction. A ref is enough, as nothing drawn
  // depends on it and a new length needs no render.
  const length = useRef(0)
  // The first failed one counts; -1 means that none has failed.
  const failed = uploads.findIndex(({ state }) => state === 'upload_failed')
  // The place as a share of the list: the third of four gives 2 / 4 = 0.5. Without a failure it is
  // negative. The length is never 0, since both lists are rendered only with uploads.
  const position = failed / uploads.length
  // Runs when the share changes, not on each render, so it doesn't pull the list back while the
  // user scrolls. With a share of 0.5 and a length of 344 it scrolls to 172, near the start of the
  // item, as the items are equally large.
  useEffect(() => {
    if (position >= 0) {
      view.current?.scrollTo({
        [horizontal ? 'x' : 'y']: position * length.current,
        animated: true,
      })
    }
  }, [position, horizontal])
  return (
    <ScrollView
      ref={view}
      horizontal={horizontal}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      onContentSizeChange={(width, height) => {
        length.current = horizontal ? width : height
      }}
      style={horizontal ? styles.strip : styles.files}
      contentContainerStyle={horizontal && styles.pictures}
    >
      {children}
      <RemovalShield count={uploads.length} />
    </ScrollView>
  )
}

/** The pictures and files of the message that is being written. */
export function UploadPreviews({ uploads, ...handlers }: Handlers & { uploads: Upload[] }) {
  // Both filters keep the order of the uploads. The ids serve as keys, so a preview stays with its
  // upload when an earlier one is removed.
  const pictures = uploads.filter(({ file }) => file.isPhoto)
  const files = uploads.filter(({ file }) => !file.isPhoto)
  // An upload isn't a chat attachment yet, so its local name, size and type are put into that
  // shape for the tile. "void" drops the result of retry, as the outcome shows in the upload's
  // state.
  return (
    <>
      {pictures.length > 0 && (
        <UploadList horizontal uploads={pictures}>
          {pictures.map((upload) => (
            <PicturePreview key={upload.id} upload={upload} {...handlers} />
          ))}
        </UploadList>
      )}
      {files.length > 0 && (
        <UploadList uploads={files}>
          {files.map((upload) => (
            <FileAttachment
              key={upload.id}
              attachment={{
                title: upload.file.name,
                file_size: upload.file.size,
                mime_type: upload.file.type,
              }}
              state={upload.state}
              numberOfLines={1}
              onRetry={() => void handlers.retry(upload)}
              onDismiss={() => handlers.remove(upload.id)}
              containerStyle={styles.file}
            />
          ))}
        </UploadList>
      )}
    </>
  )
}

const SIDE = 80
/** Three and a half files, to show that there are more. */
const MAX_HEIGHT = 210

/**
 * The row of photos keeps its height when space is short, while the column of files may shrink and
 * scroll. With a limit of 210, three and a half files mean about 60 for each, so a taller tile
 * needs a new limit.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  // Many files must not push the text field out of view, even with an open keyboard.
  files: { flexGrow: 0, flexShrink: 1, maxHeight: MAX_HEIGHT },
  pictures: { gap: 8, paddingBottom: 8 },
  picture: { width: SIDE, height: SIDE, borderRadius: 8, overflow: 'hidden' },
  image: { width: SIDE, height: SIDE },
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorTokens.gray900At60,
  },
  remove: { position: 'absolute', top: 4, right: 4 },
  file: { width: '100%', marginBottom: 4 },
})
