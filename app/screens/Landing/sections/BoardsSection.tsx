/*
 * Shows a signed-in guest their first board, with its name, activity and a strip of photos, as one
 * link to the board's screen. The board is read from the store, and `load` asks for it again after
 * mounting, after a change of authorization, when `BoardsSectionSubject$` emits and when the app
 * returns to the foreground. The section draws nothing until a board with listings is there, but
 * its hooks keep running, so a later answer can make it appear.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { useTapSource } from 'app/analytics/useTapSource'
import { useSubject } from 'app/basics/useSubject'
import { CloudinaryImage } from 'app/components/images/CloudinaryImage'
import { localized } from 'app/i18n/localized'
import { ChevronRightIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { useOnAppForeground } from 'app/navigation/useOnAppForeground'
import { getFirstBoardRequest } from 'app/records/boards/allBoardsSlice'
import { selectFirstBoard } from 'app/records/boards/boardsSelectors'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { BoardsSectionSubject$ } from 'app/screens/Boards/BoardsSectionSubject'
import { HomePageSection, ReferrerSourceMapping } from 'app/screens/Landing/homePageSections'
import { LANDING_HORIZONTAL_PADDING } from 'app/screens/Landing/landingLayout'
import { LandingTitle } from 'app/screens/Landing/LandingTitle'
import { useSectionLoaded } from 'app/screens/Landing/useSectionLoaded'
import { SeparatorDot } from 'app/screens/ListingCards/SeparatorDot'
import { selectActivityTranslator } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'

/**
 * An upper limit: a board with fewer photos gets fewer, wider tiles.
 */
const MAX_PICTURES = 3

/** Links to the board with which the guest is planning. */
export function BoardsSection({ order }: { order: number }) {
  const dispatch = useDispatch()
  const setTapSource = useTapSource()
  const isAuthorized = useAppSelector(selectIsAuthorized)
  const board = useAppSelector(selectFirstBoard)
  const nameActivity = useAppSelector(selectActivityTranslator)
  // Authorization is checked here as well as in `load`, so a board still in the store isn't shown
  // to a signed-out guest. A missing board and a board without listings both give false. The early
  // return below also relies on this constant to tell TypeScript that `board` exists.
  const isShown = isAuthorized && !!board?.listings.length
  useSectionLoaded(HomePageSection.BOARDS, order, isShown)

  const load = () => {
    if (isAuthorized) dispatch(getFirstBoardRequest())
  }
  // The effect event reads the latest `load` without being a dependency, so the effect runs on
  // mount and when `isAuthorized` changes, not after every render. Signing in therefore triggers a
  // request, while signing out runs `load` without one.
  const loadNow = useEffectEvent(load)
  useEffect(() => loadNow(), [isAuthorized])
  useSubject(BoardsSectionSubject$, load)
  // The board may have been deleted on another device.
  useOnAppForeground(load)

  if (!isShown) return null

  const openBoard = () => {
    const externalId = board.externalId ?? ''
    setTapSource(ReferrerSourceMapping[HomePageSection.BOARDS] ?? '', { boardID: externalId })
    Navigate('BoardScreen', { externalId })
  }
  // Takes the first photo of each listing, then applies the limit. Slicing instead of reading
  // `images[0]` makes a listing without photos add nothing rather than an undefined entry.
  // Listings with 2, 0, 5, 1 and 3 photos yield four pictures, of which three are kept. Two
  // listings may share a photo, which is why the keys below include the index.
  const pictures = board.listings.flatMap(({ images }) => images.slice(0, 1)).slice(0, MAX_PICTURES)

  return (
    <View style={styles.section}>
      <View style={styles.divider} />
      <Pressable role="link" onPress={openBoard} style={styles.board}>
        <LandingTitle>{localized('landing.section.boards.title')}</LandingTitle>
        <View style={styles.row}>
          <View style={styles.name}>
            {!!board.activity && (
              <>
                <Text style={typography.body1}>{nameActivity(board.activity)}</Text>
                <SeparatorDot />
              </>
            )}
            <Text numberOfLines={1} style={styles.label}>
              {board.name}
            </Text>
          </View>
          <ChevronRightIcon />
        </View>
        <View style={styles.strip}>
          {pictures.map(({ externalId }, index) => (
            <BoardPicture key={`${externalId}-${index}`} imageId={externalId} />
          ))}
        </View>
      </Pressable>
    </View>
  )
}

/** Loads a tiny picture first, and a larger one after the layout. */
function BoardPicture({ imageId }: { imageId: string | null }) {
  // The width requested for the image, not the width of the tile, which comes from the layout.
  // Later layouts set 256 again, which changes nothing.
  const [width, setWidth] = useState(10)
  if (!imageId) return null
  return (
    <View style={styles.tile} onLayout={() => setWidth(256)}>
      <CloudinaryImage
        imageId={imageId}
        width={width}
        styles={styles.picture}
        useRelativePosition
      />
    </View>
  )
}

/**
 * The strip has a fixed height and its tiles share the width equally. On a strip 334 wide, three
 * tiles get (334 - 2 * 2) / 3 = 110 each. The strip clips the outer corners, so the pictures have
 * no radius of their own and stay square where they meet.
 */
const styles = StyleSheet.create({
  section: { marginTop: 40 },
  divider: { height: 1, backgroundColor: colorTokens.gray300 },
  board: { marginTop: 40, paddingHorizontal: LANDING_HORIZONTAL_PADDING },
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  name: { flexDirection: 'row', alignItems: 'center', gap: 8, flexShrink: 1 },
  label: { ...typography.body1, flexShrink: 1 },
  strip: {
    flexDirection: 'row',
    gap: 2,
    height: 179,
    marginTop: 20,
    borderRadius: radiusTokens.rounded4,
    overflow: 'hidden',
  },
  tile: { flex: 1 },
  picture: { borderRadius: 0, width: '100%', height: '100%' },
})
