/*
 * Lays a header over the top of the listing page and, for one experiment, a horizontal row of
 * section titles below it. The parent owns the scroll state: it says which section is active and
 * whether the header shows, and receives the key of a pressed title. From the active section an
 * effect works out which title to bring into view. The row exists only while the header shows, so
 * it starts unscrolled each time and the effect has to run again.
 */
import { useEffect, useRef, type ComponentProps } from 'react'
import { FlatList, StyleSheet, Text, View } from 'react-native'
import { useListingUXRefreshExperiment } from 'app/analytics/useExperimentValues'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { HeroAnimatedHeader } from './HeroAnimatedHeader'
import type { ListingSectionEntry, ListingSectionKey } from './useListingSections'

const { corvantiaTypography } = legacyTheme
const ids = testIDs.screens.listing

/**
 * Serves as the space above and below the titles, as the side padding of the row, and as the gap
 * kept to the left of a title that is scrolled to.
 */
const CAROUSEL_PADDING = 16
/**
 * Taken from the text style, so that the height of the row follows the typography. A line height
 * of 20 would make the row 2 × 16 + 20 = 52 high.
 */
const CAROUSEL_LINE_HEIGHT = corvantiaTypography.SmallBold.lineHeight
/** The height of the row of section titles below the header. */
export const CAROUSEL_OFFSET = 2 * CAROUSEL_PADDING + CAROUSEL_LINE_HEIGHT

/**
 * Milliseconds that the active section must stay the same before the row follows it.
 */
const SCROLL_DELAY = 300

/**
 * The background colour is left out because this component sets it itself, from `isShowingHeader`
 * and `hasPhotos`.
 */
type Props = Omit<ComponentProps<typeof HeroAnimatedHeader>, 'backgroundColor'> & {
  sections: ListingSectionEntry[]
  activeSection?: ListingSectionKey
  isShowingHeader: boolean
  /** Without a photo below it the header is white from the start. */
  hasPhotos: boolean
  onPress: (section: ListingSectionKey) => void
}

/** The page's header. An experiment adds a row of section titles that scroll to their sections. */
export function AnimatedHeaderWithCarousel({
  sections,
  activeSection,
  isShowingHeader,
  hasPhotos,
  onPress,
  ...header
}: Props) {
  const { displayUXRefresh } = useListingUXRefreshExperiment()
  const row = useRef<FlatList<ListingSectionEntry>>(null)
  const hasRow = displayUXRefresh && isShowingHeader
  // Is -1 when no section is active or the active one isn't in the list; the effect then leaves
  // the row where it is.
  const activeIndex = sections.findIndex(({ section }) => section === activeSection)

  // Keeps the active title in view. `hasRow` is a dependency because the list mounts with it: a
  // row that has just appeared must scroll even if the active section hasn't changed.
  useEffect(() => {
    if (!hasRow || activeIndex < 0) return
    const timer = setTimeout(
      () => row.current?.scrollToIndex({ index: activeIndex, viewOffset: CAROUSEL_PADDING }),
      SCROLL_DELAY,
    )
    // Cancels the pending scroll when the section changes or the row goes away. Passing three
    // sections within 300 ms therefore moves the row once, to the last of them.
    return () => clearTimeout(timer)
  }, [hasRow, activeIndex])

  return (
    <View style={styles.overlay}>
      <HeroAnimatedHeader
        {...header}
        backgroundColor={
          isShowingHeader || !hasPhotos ? colorTokens.baseWhite : colorTokens.transparent
        }
      />
      {hasRow && (
        <FlatList
          ref={row}
          horizontal
          data={sections}
          keyExtractor={({ section }) => section}
          showsHorizontalScrollIndicator={false}
          // `scrollToIndex` needs the titles to be rendered.
          initialNumToRender={sections.length}
          onScrollToIndexFailed={() => row.current?.scrollToEnd()}
          style={styles.row}
          contentContainerStyle={styles.titles}
          testID={resolveTestID(ids.subNavContainer)}
          renderItem={({ item: { section, sectionTitle } }) => {
            // Compares keys rather than positions, so the mark stays on the right title if the
            // list of sections changes.
            const isActive = section === activeSection
            return (
              <TouchableOpacity
                role="link"
                aria-current={isActive}
                activeOpacity={opacityTokens.active}
                onPress={() => onPress(section)}
                style={[styles.item, isActive && styles.active]}
                testID={resolveTestID(ids.subNavItem)}
              >
                <Text
                  style={corvantiaTypography.SmallBold}
                  testID={resolveTestID(ids.subNavItemText)}
                >
                  {sectionTitle}
                </Text>
              </TouchableOpacity>
            )
          }}
        />
      )}
    </View>
  )
}

/**
 * Each title has a bottom border of the same width, transparent until it is active, so that
 * marking a title changes only a colour and shifts nothing.
 */
const styles = StyleSheet.create({
  overlay: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  row: {
    flexGrow: 0,
    height: CAROUSEL_OFFSET,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colorTokens.gray200,
    backgroundColor: colorTokens.baseWhite,
  },
  titles: { gap: 24, paddingHorizontal: CAROUSEL_PADDING },
  item: {
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: colorTokens.transparent,
  },
  active: { borderBottomColor: colorTokens.gray900 },
})
