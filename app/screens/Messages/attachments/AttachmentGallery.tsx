/*
 * Shows the media of one message in a full-screen modal, with a header above, a swipeable strip in
 * the middle and a footer below. The current page is the shared state: a swipe in the strip or a
 * tap in the grid changes it, and the footer and the video player follow. Video state runs in two
 * directions, since the player reports its progress upwards and the controls send a wanted
 * position down. Each change of page resets that video state, so nothing carries over from one
 * video to the next.
 */
import { useRef, useState } from 'react'
import { ScrollView, StatusBar, StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { CloseButton } from 'app/components/buttons/CloseButton'
import { IconButton } from 'app/components/buttons/IconButton'
import { useImageProperties } from 'app/components/images/useImageProperties'
import { ZoomView } from 'app/components/images/ZoomView'
import { PhotoStrip, type PhotoStripHandle } from 'app/components/PhotoStrip'
import { LabelledImage } from 'app/components/text/LabelledImage'
import { LocalesFormatting } from 'app/i18n/datePatterns'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { formatDateByType } from 'app/i18n/timeUtils'
import { GalleryPhotoIcon } from 'app/icons/namedIcons'
import type { ChatAttachment, ChatMessage } from 'app/platform/chat/chatService'
import { Modal } from 'app/platform/views/modal'
import { Picture } from 'app/platform/views/picture'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { VideoView } from 'app/platform/views/videoView'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { getMediaLabel, getPictureUrl, PICTURE_GROUND } from './CustomGallery'
import { VideoControlElement } from './VideoControlElement'

type Props = {
  message: ChatMessage
  media: ChatAttachment[]
  /**
   * Zero-based index into media. The footer reads media[page].type on the first render, so media
   * must not be empty and the index must be within it.
   */
  firstIndex: number
  onClose: () => void
}

/**
 * The width and height are those of the page, not of the picture.
 */
type PageProps = { item: ChatAttachment; width: number; height: number }

/** Fits the picture into the page. One that may be transparent gets a light ground as soon as its size is known. */
function WholePicture({ item, width, height }: PageProps) {
  // A video never reaches this component, so this is the URL of the image itself or, without one,
  // of its thumbnail or asset.
  const uri = getPictureUrl(item)
  // JPEG has no transparency and needs no ground, so the hook gets false instead of a URL for it.
  // For other types, or an unknown one, the picture's own size is asked for.
  const { imageProperties: own } = useImageProperties(item.mime_type !== 'image/jpeg' && uri)
  // The smaller ratio makes both sides fit. In a page of 400 by 600, a picture of 1000 by 500
  // gives min(0.4, 1.2) = 0.4 and is shown at 400 by 200. A picture smaller than the page is
  // scaled up in the same way.
  const scale = own ? Math.min(width / own.originWidth, height / own.originHeight) : 1
  const size = own ? { width: own.originWidth * scale, height: own.originHeight * scale } : null
  // The ground is set only together with the exact size. On a box as large as the page it would
  // also fill the empty bands around the picture.
  return (
    <Picture
      source={{ uri }}
      style={[styles.whole, size ? [size, styles.ground] : { width, height }]}
    />
  )
}

/**
 * Shared by both video states below. The duration stays 0 until the player reports one.
 */
const initialVideo = { duration: 0, progress: 0 }

/** A full-screen gallery of a message's photos and videos, one by one or as a grid. */
export function AttachmentGallery({ message, media, firstIndex, onClose }: Props) {
  const insets = useSafeAreaInsets()
  const { width, height } = useWindowDimensions()
  const strip = useRef<PhotoStripHandle>(null)
  // firstIndex counts only at the first render. After that the page belongs to this component, and
  // a later change of the prop has no effect.
  const [page, setPage] = useState(firstIndex)
  const [isGridOpen, setIsGridOpen] = useState(false)
  // A video starts paused, and it is paused again at its end and on each change of page.
  const [paused, setPaused] = useState(true)
  // What the player is told: it changes on a seek or a new page, never with normal playback.
  const [position, setPosition] = useState(initialVideo)
  // What the player last reported, shown by the controls. Feeding these reports back as the
  // position would turn each of them into a seek request.
  const [video, setVideo] = useState(initialVideo)
  // What is left for a page between the bars. A window of 800 with insets of 50 and 30 leaves 800
  // - 50 - 30 - 56 - 64 = 600.
  const pageHeight = height - insets.top - insets.bottom - HEADER - FOOTER

  // Used for swipes and for the grid alike. Without the resets, the next video would take over the
  // play state and the position of the one before.
  function showPage(next: number) {
    setPage(next)
    setPaused(true)
    setPosition(initialVideo)
    setVideo(initialVideo)
  }

  // A tap in the grid doesn't come from the strip, so the strip is also told to move, through its
  // ref.
  function choose(index: number) {
    setIsGridOpen(false)
    showPage(index)
    strip.current?.scrollToPage(index, false)
  }

  // Photos can be zoomed and are rendered for whatever index the strip asks for. Videos depend on
  // the current page as well.
  const renderPage = (index: number) => {
    const item = media[index]
    const size = { width, height: pageHeight }
    if (item.type !== 'video') {
      return (
        <ZoomView {...size}>
          <LabelledImage text={getMediaLabel(item)} style={[size, styles.centred]}>
            <WholePicture item={item} {...size} />
          </LabelledImage>
        </ZoomView>
      )
    }
    // Only the current page gets a player. Leaving the page removes the player, so a video can't
    // play on out of sight.
    if (index !== page) return null
    return (
      <VideoView
        uri={item.asset_url ?? ''}
        paused={paused}
        position={position}
        onProgress={setVideo}
        onEnd={() => setPaused(true)}
        style={size}
      />
    )
  }

  // A request to close goes to the grid first if it is open, and only the next one closes the
  // gallery. The footer shows controls for a video and a count for a photo: page 0 of 3 is
  // announced as 1 and 3.
  return (
    <Modal
      visible
      animationType="fade"
      aria-label={localized('spoken.all_photos')}
      onRequestClose={isGridOpen ? () => setIsGridOpen(false) : onClose}
    >
      <GestureHandlerRootView
        style={[styles.screen, { paddingTop: insets.top, paddingBottom: insets.bottom }]}
      >
        <StatusBar barStyle="light-content" />
        <View style={styles.header}>
          <CloseButton onPress={onClose} color={colorTokens.baseWhite} />
          <View style={styles.sender}>
            {!!message.user.name && <Text style={styles.name}>{message.user.name.trim()}</Text>}
            <Text style={styles.date}>
              {formatDateByType(message.created_at, LocalesFormatting.MonthDayYearPretty)}
            </Text>
          </View>
          <View style={styles.counterpart} />
        </View>
        <PhotoStrip
          ref={strip}
          count={media.length}
          page={page}
          onPage={showPage}
          pageWidth={width}
          height={pageHeight}
          renderPage={renderPage}
          tabIndex={0}
        />
        <View style={styles.footer}>
          {media[page].type === 'video' ? (
            <View style={styles.fill}>
              <VideoControlElement
                {...video}
                paused={paused}
                onPlayPause={setPaused}
                onSeek={(progress) => {
                  // Keeps the duration and replaces the progress: { duration: 60, progress: 10 }
                  // with a seek to 30 becomes { duration: 60, progress: 30 }.
                  const next = { ...video, progress }
                  // Moves the player. The object is new each time, so the prop changes even if the
                  // same point is chosen twice.
                  setPosition(next)
                  // Moves the controls at once, without waiting for the next report of the player.
                  setVideo(next)
                }}
              />
            </View>
          ) : (
            <Text style={styles.count}>
              {localizedWithArgs('spoken.count', page + 1, media.length)}
            </Text>
          )}
          {media.length > 1 && (
            <IconButton
              aria-label={localized('spoken.all_photos')}
              hitSlop={20}
              onPress={() => setIsGridOpen(true)}
              style={styles.grid}
            >
              <GalleryPhotoIcon color={colorTokens.baseWhite} />
            </IconButton>
          )}
        </View>
        {isGridOpen && (
          <View style={[styles.sheet, { paddingBottom: insets.bottom }]}>
            <View style={styles.handle}>
              <Text role="heading" aria-level={2} style={styles.title}>
                {localized('spoken.all_photos')}
              </Text>
              <CloseButton onPress={() => setIsGridOpen(false)} color={colorTokens.baseWhite} />
            </View>
            <ScrollView contentContainerStyle={styles.tiles}>
              {media.map((item, index) => (
                <TouchableOpacity
                  key={index}
                  role="button"
                  aria-label={getMediaLabel(item)}
                  activeOpacity={opacityTokens.active}
                  onPress={() => choose(index)}
                >
                  <Picture
                    source={{ uri: getPictureUrl(item) }}
                    resizeMethod="resize"
                    style={[styles.ground, { width: width / 3 - 2, height: width / 3 - 2 }]}
                  />
                </TouchableOpacity>
              ))}
            </ScrollView>
          </View>
        )}
      </GestureHandlerRootView>
    </Modal>
  )
}

const { corvantiaTypography } = legacyTheme
/**
 * The bar heights serve both the styles and the page height above, so the pages keep filling the
 * space between the bars when one is changed.
 */
const HEADER = 56
const FOOTER = 64

/**
 * The sheet's top must come after absoluteFill to override its 0, which leaves the upper 40% of
 * the gallery visible. Three tiles fit in a row with their gaps: at a width of 390, 3 * 128 + 2 *
 * 2 = 388.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colorTokens.gray900 },
  header: {
    height: HEADER,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
  },
  sender: { flexShrink: 1, alignItems: 'center' },
  name: { ...corvantiaTypography.Medium, color: colorTokens.baseWhite },
  date: { ...corvantiaTypography.Tiny, color: colorTokens.gray300 },
  // Keeps the name in the middle.
  counterpart: { width: 24 },
  centred: { alignItems: 'center', justifyContent: 'center' },
  ground: { backgroundColor: PICTURE_GROUND },
  whole: { resizeMode: 'contain', objectFit: 'contain' },
  footer: { height: FOOTER, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  fill: { flex: 1 },
  count: {
    ...corvantiaTypography.TinyBold,
    flex: 1,
    color: colorTokens.baseWhite,
    textAlign: 'center',
  },
  grid: { alignItems: 'center', paddingLeft: 16, backgroundColor: colorTokens.gray900 },
  sheet: { ...StyleSheet.absoluteFill, top: '40%', backgroundColor: colorTokens.gray700 },
  handle: {
    height: 68,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
  },
  title: { ...corvantiaTypography.Medium, color: colorTokens.baseWhite },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 2 },
})
